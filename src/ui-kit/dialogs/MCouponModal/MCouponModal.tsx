import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonStates } from '@/foundation/config/enums';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { OutlinedInput } from '@/ui-kit/fields/OutlinedInput/OutlinedInput';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { DialogFrame } from '../DialogFrame/DialogFrame';

type Props = {
  isOpenModal: boolean;
  /** Called with the code as typed, even if it is empty, because the server checks it. */
  onAdd: (code: string) => void;
  onCloseModal: () => void;
  /** Called with the code once the server has accepted it. */
  setCouponCode: (code: string) => void;
  isApplyCouponLoading?: boolean | null;
  isSuccessApplyCoupon?: boolean;
  couponCodeDisplayError?: string;
  hideOnNoInternet?: boolean;
};

/** Asks for a coupon code, which the parent sends to the server. The dialog closes once the server has accepted it. */
export function MCouponModal({
  isOpenModal,
  onAdd,
  onCloseModal,
  setCouponCode,
  isApplyCouponLoading,
  isSuccessApplyCoupon = false,
  couponCodeDisplayError,
  hideOnNoInternet = true,
}: Props) {
  const { t } = useTranslation();
  const { accent, gray } = useThemeColors();
  const [code, setCode] = useState('');
  /** Kept separately, because the member can change the text while the server checks the code. */
  const submittedCode = useRef('');
  const isBusy = Boolean(isApplyCouponLoading);

  const close = () => {
    setCode('');
    onCloseModal();
  };
  const submitCode = () => {
    submittedCode.current = code;
    onAdd(code);
  };
  const saveAcceptedCode = useEffectEvent(() => {
    setCouponCode(submittedCode.current);
    close();
  });
  useEffect(() => {
    if (isSuccessApplyCoupon) saveAcceptedCode();
  }, [isSuccessApplyCoupon]);

  return (
    <DialogFrame
      accessibilityLabel={t('subscription:enterYourCouponCode')}
      closeButtonTestID={getTestID('modal_close_button')}
      dialogTestID={getTestID('coupon_modal')}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={isOpenModal}
      onRequestClose={close}
      panelStyle={styles.panel}
      testID={getTestID('coupon_modal_view')}
    >
      <LightText
        accessibilityRole="header"
        type="primarySmBoldUpper"
        testID={getTestID('coupon_modal_header_text')}
        title={t('subscription:enterYourCouponCode')}
      />
      <View style={styles.field}>
        <LightText accessible={false} type="secondaryBaseRegular" title={t('subscription:enterYourCode')} />
        <OutlinedInput
          autoCapitalize="none"
          autoCorrect={false}
          label={t('subscription:enterYourCode')}
          onChangeText={setCode}
          placeholder="0101"
          placeholderTextColor={gray[400]}
          testID={getTestID('coupon_modal_text_input')}
          value={code}
        />
        {couponCodeDisplayError ? (
          <MText
            accessibilityLiveRegion="polite"
            type="secondary2XsRegular"
            color={accent[300]}
            testID={getTestID('coupon_modal_error_text')}
            title={couponCodeDisplayError}
          />
        ) : null}
      </View>
      <View style={styles.buttons}>
        <MButton
          buttonType="cta_3_outlined"
          onPress={close}
          state={ButtonStates.disabled} // only for the grey colour: the button can be pressed
          style={styles.button}
          testID={getTestID('coupon_modal_cancel_button')}
          title={t('subscription:cancel')}
        />
        <MButton
          buttonType="cta_3_contained"
          disabled={isBusy}
          onPress={submitCode}
          state={isBusy ? ButtonStates.disabled : ButtonStates.enabled}
          style={styles.button}
          testID={getTestID('coupon_modal_add_button')}
          title={t('subscription:add')}
        />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 24, maxWidth: 344, paddingHorizontal: 20, paddingVertical: 32, width: '100%' },
  field: { gap: 6, width: '100%' },
  /** Wraps, so that long labels get a line of their own. */
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, width: '100%' },
  button: { flexGrow: 1, width: 'auto' },
});
