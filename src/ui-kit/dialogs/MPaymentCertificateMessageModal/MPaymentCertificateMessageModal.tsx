/*
 * Shows a title and a message from the caller without any button of its own, so closing is left to
 * DialogFrame, which reports it through onCancel. The minimum height and centring keep a short
 * message from looking cramped.
 */
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  isOpenModal?: boolean;
  title: string;
  description?: string;
  hideOnNoInternet?: boolean;
  onCancel?: () => void;
};

/** Says whether the club has sent the certificate of payments that the member has requested. */
export function MPaymentCertificateMessageModal({
  isOpenModal = false,
  title,
  description,
  hideOnNoInternet = true,
  onCancel,
}: Props) {
  return (
    <DialogFrame
      accessibilityLabel={title}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={isOpenModal}
      onRequestClose={onCancel}
      panelStyle={{ gap: 40, justifyContent: 'center', minHeight: 274, paddingHorizontal: 20 }}
    >
      <DialogTitle title={title} />
      <DialogText title={description} />
    </DialogFrame>
  );
}
