/*
 * Asks a yes-or-no question in a DialogFrame and reports the answer through two callbacks. It
 * keeps no state, so it stays open until the parent sets isOpenModal to false.
 */
import { useTranslation } from '@/foundation/util/translator';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';
import { DialogButton } from '../DialogFrame/DialogButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  isOpenModal: boolean;
  /** The app's name. */
  name?: string;
  /**
   * Called by the Yes button alone. The dialog does not call onCloseModal after it, so this
   * callback also has to see to the closing.
   */
  onConfirm?: () => void;
  /**
   * Called by the No button and by the frame's close request, so the parent can't tell them apart.
   */
  onCloseModal: () => void;
  hideOnNoInternet?: boolean;
};

/** Asks whether the member wants to get notifications, before the phone asks for permission. */
export function MGetNotifiedModal({ isOpenModal, name = '', onConfirm, onCloseModal, hideOnNoInternet = true }: Props) {
  const { t } = useTranslation();
  const title = t('common:getNotified');
  return (
    <DialogFrame
      accessibilityLabel={title}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={isOpenModal}
      onRequestClose={onCloseModal}
      panelWidth={getResponsiveSize(252, 344, 344)}
    >
      <DialogTitle title={title} />
      <DialogText
        type="secondaryMdRegular"
        style={{ padding: 20 }}
        title={t('common:notificationModalDescription', { name })}
      />
      <DialogButton variant="contained" title={t('common:yes')} onPress={onConfirm} />
      <DialogButton variant="outlined" title={t('common:no')} onPress={onCloseModal} />
    </DialogFrame>
  );
}
