/*
 * Asks the user to confirm a change of provider, naming the current and the new app. It keeps no
 * state and does not close itself: both answers go to the owner, who changes isOpenModal.
 */
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { DialogButton } from '../DialogFrame/DialogButton';
import { MCustomModalWrapper } from '../MCustomModalWrapper/MCustomModalWrapper';
import { MText } from '../MText/MText';

type Props = {
  isOpenModal?: boolean;
  currentApp?: string;
  newApp?: string;
  onConfirm: () => void;
  /**
   * When left out, MCustomModalWrapper falls back on its own empty handler.
   */
  onCancel?: () => void;
  /**
   * These two flags reach only the buttons; the wrapper gets onCancel whatever cancelDisabled
   * says.
   */
  confirmDisabled?: boolean;
  cancelDisabled?: boolean;
  /** Without a club's theme the buttons wear the app's own colour. */
  isThemeAvailable?: boolean;
};

/**
 * The app names default to empty strings, so the translation is never handed undefined.
 */
export function MConfirmInstallationChangeModal({
  isOpenModal,
  currentApp = '',
  newApp = '',
  onConfirm,
  onCancel,
  confirmDisabled,
  cancelDisabled,
  isThemeAvailable = false,
}: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const title = t('common:confirm');
  // With a club's theme, undefined leaves the choice of theme to DialogButton.
  const theme = isThemeAvailable ? undefined : 'VYR';
  return (
    <MCustomModalWrapper accessibilityLabel={title} isOpenModal={isOpenModal} onCancel={onCancel}>
      <MText accessibilityRole="header" type="primaryLgBold" color={gray[100]} title={title} />
      <MText
        type="secondaryBaseRegular"
        color={gray[100]}
        style={{ padding: 20 }}
        textAlign="center"
        title={t('common:changeProviderModalDescription', { currentApp, newApp })}
      />
      <DialogButton
        look="contained"
        theme={theme}
        title={t('common:changeProvider')}
        disabled={confirmDisabled}
        onPress={onConfirm}
      />
      <DialogButton look="outlined" theme={theme} title={t('common:NO')} disabled={cancelDisabled} onPress={onCancel} />
    </MCustomModalWrapper>
  );
}
