import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MPaymentErrorModal } from '@/ui-kit/dialogs/MPaymentErrorModal/MPaymentErrorModal';
import type { Confirming } from './useConfirm';

/** Asks for the signature that is missing, and says when a payment came to nothing. */
export function PaymentDialogs({ signDialog, failureDialog }: Pick<Confirming, 'signDialog' | 'failureDialog'>) {
  const { t } = useTranslation();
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
