import { useLeaveSignUp } from '../../useLeaveSignUp';
import { useContract } from './useContract';
import type { MembershipCheckout } from './useMembershipCheckout';
import { usePaymentChoice } from './usePaymentChoice';

const DIALOG_CLOSE_MS = 1000;

/** Connects the parts of the last step: the contract, the payment method, the Confirm button and its dialogs.
 * `hasUnacceptedTerms` disables the button. */
export function useConfirm(checkout: MembershipCheckout, hasUnacceptedTerms: boolean) {
  const leave = useLeaveSignUp();
  const contract = useContract(checkout);
  const payer = usePaymentChoice();
  return {
    isPreparing: contract.isPreparing,
    contract,
    payer,
    isDisabled: checkout.isBusy || hasUnacceptedTerms || contract.isUnread,
    confirm: () => {
      if (!payer.checkPhoneNumber()) return;
      checkout.confirm({ paymentMethodId: payer.methodId, payerAlias: payer.getPayerAlias() });
    },
    signDialog: {
      isOpen: checkout.isSignDialogOpen,
      close: checkout.closeSignDialog,
      sign: () => {
        checkout.closeSignDialog();
        setTimeout(contract.open, DIALOG_CLOSE_MS); // the browser can't open while the dialog is still closing
      },
    },
    failureDialog: {
      isOpen: checkout.hasFailed,
      close: () => checkout.leaveAfterFailure(leave),
    },
  };
}
export type Confirmation = ReturnType<typeof useConfirm>;
