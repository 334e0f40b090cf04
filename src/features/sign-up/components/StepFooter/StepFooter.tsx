import { InputAccessoryView, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { getPlatformName } from '@/platform/deviceInfo';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';

type Props = {
  onPressNext: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** The `inputAccessoryViewID` of a field with a number pad, which has no Next key on iPhones. If several fields have
   * this id, only the first one gets the button. */
  keyboardBarId?: string;
};

export const KEYBOARD_BAR_ID = 'textInputID';

/** The button that opens the next step. With a `keyboardBarId`, iPhones also show it above the keyboard. */
export function StepFooter({ onPressNext, disabled = false, isLoading = false, keyboardBarId }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <LoadingCard text={t('subscription:loading')} />
      </View>
    );
  }
  const nextButton = (
    <MButton
      buttonType="large_contained"
      {...getDisabledProps(disabled)}
      onPress={onPressNext}
      title={t('subscription:next')}
    />
  );
  return (
    <>
      <PageFooter>{nextButton}</PageFooter>
      {keyboardBarId && getPlatformName() === 'ios' ? (
        <InputAccessoryView nativeID={keyboardBarId}>
          <View style={styles.keyboardBar}>{nextButton}</View>
        </InputAccessoryView>
      ) : null}
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  loading: { height: 180 },
  keyboardBar: { backgroundColor: colors.black[600], paddingHorizontal: 24, paddingVertical: 8 },
}));
