import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonStates } from '@/foundation/config/enums';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { PlainEntry } from '@/ui-kit/fields/OutlinedInput/OutlinedInput';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { DialogFrame } from '../DialogFrame/DialogFrame';

type Props = {
  isOpenModal: boolean;
  /** Gets the code as typed, also an empty one: the server says what is wrong with it. */
  onAdd: (code: string) => void;
  onCloseModal: () => void;
  /** Gets the code that was accepted. */
  setCouponCode: (code: string) => void;
  isApplyCouponLoading?: boolean | null;
  isSuccessApplyCoupon?: boolean;
  couponCodeDisplayError?: string;
  hideOnNoInternet?: boolean;
};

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
  const sentCode = useRef('');
  const isBusy = Boolean(isApplyCouponLoading);

  const close = () => {
    setCode('');
    onCloseModal();
  };
  const add = () => {
    sentCode.current = code;
    onAdd(code);
  };
  const finish = useEffectEvent(() => {
    setCouponCode(sentCode.current);
    close();
  });
  useEffect(() => {
    if (isSuccessApplyCoupon) finish();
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
        <PlainEntry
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
          state={ButtonStates.disabled}
          style={styles.button}
          testID={getTestID('coupon_modal_cancel_button')}
          title={t('subscription:cancel')}
        />
        <MButton
          buttonType="cta_3_contained"
          disabled={isBusy}
          onPress={add}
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
  /** Below each other where their words need it. */
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, width: '100%' },
  button: { flexGrow: 1, width: 'auto' },
});
