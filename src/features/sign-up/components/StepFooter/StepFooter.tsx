import { InputAccessoryView, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { getPlatformName } from '@/platform/deviceInfo';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';

type Props = {
  onPressNext: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** Of the bar above an iPhone's keyboard, whose numbers have no key that leads on. Only the first field that names it
   * gets it. */
  keyboardBar?: string;
};

export const KEYBOARD_BAR = 'textInputID';

/** Leads from one step to the next. */
export function StepFooter({ onPressNext, disabled = false, isLoading = false, keyboardBar }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const next = (
    <MButton
      buttonType="large_contained"
      {...disabledWhile(disabled)}
      onPress={onPressNext}
      title={t('subscription:next')}
    />
  );
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <LoadingCard text={t('subscription:loading')} />
      </View>
    );
  }
  return (
    <>
      <PageFooter>{next}</PageFooter>
      {keyboardBar && getPlatformName() === 'ios' ? (
        <InputAccessoryView nativeID={keyboardBar}>
          <View style={styles.keyboardBar}>{next}</View>
        </InputAccessoryView>
      ) : null}
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  loading: { height: 180 },
  keyboardBar: { backgroundColor: colors.black[600], paddingHorizontal: 24, paddingVertical: 8 },
}));
