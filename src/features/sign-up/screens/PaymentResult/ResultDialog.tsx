import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import type { PurchaseStatus } from '../../rules/getPurchaseStatus';
import type { usePaymentResult } from './usePaymentResult';

type ActionName = 'closeDialog' | 'setUpAvtalegiro' | 'leave';
type Button = [label: TranslationKey, action: ActionName];
type Content = { title: TranslationKey; text: TranslationKey; confirm?: Button; cancel?: Button };

const contents: Record<PurchaseStatus, Content> = {
  PAID: {
    title: 'subscription:paymentSucceeded',
    text: 'subscription:thankYouForYourPurchase',
    confirm: ['subscription:viewReceipt', 'closeDialog'],
  },
  PAYMENT_FAILED: {
    title: 'subscription:paymentError',
    text: 'subscription:thePaymentWasUnsuccessful',
    cancel: ['subscription:cancel', 'leave'],
  },
  TO_REGISTER: {
    title: 'subscription:paymentSucceeded',
    text: 'subscription:requiresAvtalegiroPayment',
    confirm: ['subscription:continue', 'setUpAvtalegiro'],
    cancel: ['subscription:viewReceipt', 'closeDialog'],
  },
  TO_SETTLE: {
    title: 'subscription:registerWithNetsToContinue',
    text: 'subscription:needsToBeRegisterAtNetsContactBank',
    confirm: ['subscription:okay', 'setUpAvtalegiro'],
  },
  REGISTERED: {
    title: 'subscription:registrationSuccessful',
    text: 'subscription:successfullyRegisteredWithAvtalegiro',
    confirm: ['subscription:viewReceipt', 'closeDialog'],
    cancel: ['subscription:exploreMore', 'leave'],
  },
  REGISTRATION_FAILED: {
    title: 'subscription:registrationError',
    text: 'subscription:registrationErrorInAvtalegiro',
    confirm: ['subscription:tryAgain', 'setUpAvtalegiro'],
    cancel: ['subscription:cancel', 'leave'],
  },
};

type Props = Pick<ReturnType<typeof usePaymentResult>, 'isDialogOpen' | 'purchaseStatus' | ActionName>;

/** Says whether the purchase worked, and offers what to do next. */
export function ResultDialog({ isDialogOpen, purchaseStatus, ...actions }: Props) {
  const { t } = useTranslation();
  if (!purchaseStatus) return null;
  const { title, text, confirm, cancel } = contents[purchaseStatus];
  // A button is a pair of its text key and its action. Closing the dialog does the same as the cancel button.
  const buttons: ComponentProps<typeof MConfirmationModal> = {
    hideConfirmButton: !confirm,
    confirmText: confirm && t(confirm[0]),
    onConfirm: confirm && actions[confirm[1]],
    hideCancelButton: !cancel,
    cancelText: cancel && t(cancel[0]),
    onCancel: actions[cancel?.[1] ?? 'closeDialog'],
  };
  return (
    <MConfirmationModal
      isOpenModal={isDialogOpen}
      title={t(title)}
      description={t(text)}
      descriptionTextType="secondaryMdRegular"
      {...buttons}
    />
  );
}
