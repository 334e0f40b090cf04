/*
 * Draws two dialogs and keeps no state: `useConfirm` decides when each is open and what its
 * buttons do. Continuing in the first closes it and opens the contract a second later.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MPaymentErrorModal } from '@/ui-kit/dialogs/MPaymentErrorModal/MPaymentErrorModal';
import type { Confirmation } from './useConfirm';

/** Asks the member to sign the contract, or says that the payment has failed. */
export function PaymentDialogs({ signDialog, failureDialog }: Pick<Confirmation, 'signDialog' | 'failureDialog'>) {
  const { t } = useTranslation();
  // Both dialogs stay in the tree, and only their flags change. The failure dialog offers no
  // retry, because closing it calls `leaveAfterFailure`.
  return (
    <>
      <MConfirmationModal
        isOpenModal={signDialog.isOpen}
        title={t('subscription:signAgreements')}
        description={t('subscription:approveSignAgreementsToContinue')}
        descriptionTextType="secondaryMdRegular"
        confirmText={t('common:continue')}
        onConfirm={signDialog.sign}
        cancelText={t('common:cancel')}
        onCancel={signDialog.close}
      />
      <MPaymentErrorModal isOpenModal={failureDialog.isOpen} enableRetry={false} onCloseModal={failureDialog.close} />
    </>
  );
}
