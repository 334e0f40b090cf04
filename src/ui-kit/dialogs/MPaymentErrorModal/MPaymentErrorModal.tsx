/*
 * Reports a failed payment and offers to retry or cancel. Title, message and button labels each
 * have a translated default, so a caller can open the dialog with no texts at all. It neither
 * retries nor closes by itself: the parent does both in its callbacks.
 */
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { DialogButton } from '../DialogFrame/DialogButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  isOpenModal?: boolean;
  /**
   * Pressing Retry does not call onCloseModal, so the dialog stays open until the parent changes
   * isOpenModal.
   */
  onPressRetry?: () => void;
  /** Called by the Cancel button, the close button, Escape and the back key. */
  onCloseModal?: () => void;
  hideOnNoInternet?: boolean;
  title?: string;
  description?: string;
  retryButtonLabel?: string;
  closeButtonLabel?: string;
  enableRetry?: boolean;
  /**
   * Removes only the Cancel button. The frame's own ways to close still call onCloseModal.
   */
  enableCancel?: boolean;
};

export function MPaymentErrorModal({
  isOpenModal = false,
  onPressRetry,
  onCloseModal,
  hideOnNoInternet = true,
  title,
  description,
  retryButtonLabel,
  closeButtonLabel,
  enableRetry = true,
  enableCancel = true,
}: Props) {
  const { t } = useTranslation('subscription');
  // The || also replaces an empty title, as it does for the description and labels below. Keys
  // without a prefix are looked up in subscription.
  const heading = title || t('paymentError');
  return (
    <DialogFrame
      accessibilityLabel={heading}
      closeButtonTestID={getTestID('payment_error_modal_close_button')}
      dialogTestID={getTestID('payment_error_modal')}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={isOpenModal}
      onRequestClose={onCloseModal}
      testID={getTestID('payment_error_modal_view')}
    >
      <DialogTitle title={heading} testID={getTestID('payment_error_modal_title')} />
      <DialogText
        type="secondaryLgRegular"
        style={{ padding: 20 }}
        title={description || t('thePaymentWasUnsuccessful')}
        testID={getTestID('payment_error_modal_description')}
      />
      {enableRetry && (
        <DialogButton
          variant="contained"
          onPress={onPressRetry}
          testID={getTestID('payment_error_modal_retry_button')}
          title={retryButtonLabel || t('retry')}
        />
      )}
      {enableCancel && (
        <DialogButton
          variant="outlined"
          onPress={onCloseModal}
          testID={getTestID('payment_error_modal_cancel_button')}
          title={closeButtonLabel || t('cancel')}
        />
      )}
    </DialogFrame>
  );
}
