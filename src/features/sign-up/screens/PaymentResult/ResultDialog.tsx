/*
 * Looks up the title, text and buttons for a purchase status in a fixed table and shows them in a
 * confirmation dialog. The table refers to actions by name, which lets it live outside the
 * component; the functions themselves arrive as props from `usePaymentResult` and are matched by
 * that name.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import type { PurchaseStatus } from '../../rules/getPurchaseStatus';
import type { usePaymentResult } from './usePaymentResult';

/**
 * These must be names of functions that `usePaymentResult` returns, since `Props` picks them from
 * its result.
 */
type ActionName = 'closeDialog' | 'setUpAvtalegiro' | 'leave';
type Button = { label: TranslationKey; action: ActionName };
type Content = { title: TranslationKey; text: TranslationKey; confirm?: Button; cancel?: Button };

/**
 * The record type demands an entry for every status, so a new status doesn't compile until it has
 * its texts. TO_REGISTER, TO_SETTLE and REGISTRATION_FAILED share `setUpAvtalegiro`, which itself
 * opens the payment details for TO_SETTLE and turns to the bank's page for the others.
 */
const contents: Record<PurchaseStatus, Content> = {
  PAID: {
    title: 'subscription:paymentSucceeded',
    text: 'subscription:thankYouForYourPurchase',
    confirm: { label: 'subscription:viewReceipt', action: 'closeDialog' },
  },
  PAYMENT_FAILED: {
    title: 'subscription:paymentError',
    text: 'subscription:thePaymentWasUnsuccessful',
    cancel: { label: 'subscription:cancel', action: 'leave' },
  },
  TO_REGISTER: {
    title: 'subscription:paymentSucceeded',
    text: 'subscription:requiresAvtalegiroPayment',
    confirm: { label: 'subscription:continue', action: 'setUpAvtalegiro' },
    cancel: { label: 'subscription:viewReceipt', action: 'closeDialog' },
  },
  TO_SETTLE: {
    title: 'subscription:registerWithNetsToContinue',
    text: 'subscription:needsToBeRegisterAtNetsContactBank',
    confirm: { label: 'subscription:okay', action: 'setUpAvtalegiro' },
  },
  REGISTERED: {
    title: 'subscription:registrationSuccessful',
    text: 'subscription:successfullyRegisteredWithAvtalegiro',
    confirm: { label: 'subscription:viewReceipt', action: 'closeDialog' },
    cancel: { label: 'subscription:exploreMore', action: 'leave' },
  },
  REGISTRATION_FAILED: {
    title: 'subscription:registrationError',
    text: 'subscription:registrationErrorInAvtalegiro',
    confirm: { label: 'subscription:tryAgain', action: 'setUpAvtalegiro' },
    cancel: { label: 'subscription:cancel', action: 'leave' },
  },
};

type Props = Pick<ReturnType<typeof usePaymentResult>, 'isDialogOpen' | 'purchaseStatus' | ActionName>;

/** Says whether the purchase worked, and offers what to do next. */
export function ResultDialog({ isDialogOpen, purchaseStatus, ...actions }: Props) {
  // Stays above the early return, because hooks must run in the same order on every render.
  const { t } = useTranslation();
  if (!purchaseStatus) return null;
  // PAYMENT_FAILED has no `confirm`, so that button is hidden, and cancelling or closing leaves
  // the sign-up. PAID has no `cancel`, so closing falls back to `closeDialog` and the receipt
  // stays on the page.
  const { title, text, confirm, cancel } = contents[purchaseStatus];
  // Closing the dialog does the same as the cancel button.
  const buttons: ComponentProps<typeof MConfirmationModal> = {
    hideConfirmButton: !confirm,
    confirmText: confirm && t(confirm.label),
    onConfirm: confirm && actions[confirm.action],
    hideCancelButton: !cancel,
    cancelText: cancel && t(cancel.label),
    onCancel: actions[cancel?.action ?? 'closeDialog'],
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
