import { useLeaveSignUp } from '../../useLeaveSignUp';
import { useContract } from './useContract';
import type { Joining } from './useMembershipCheckout';
import { usePaymentChoice } from './usePaymentChoice';

/** A system browser does not open over a dialog that is still closing. */
const DIALOG_CLOSES_MS = 1000;

/** What the last step does about money and signatures. `isHeldBack` says that it still wants something else first. */
export function useConfirm(joining: Joining, isHeldBack: boolean) {
  const leave = useLeaveSignUp();
  const contract = useContract(joining);
  const payment = usePaymentChoice();
  return {
    isPreparing: contract.isPreparing,
    contract,
    payment,
    isDisabled: joining.isBusy || isHeldBack || contract.isUnread,
    confirm: () => {
      if (!payment.checkPhoneNumber()) return;
      joining.confirm({ paymentMethodId: payment.methodId, payerAlias: payment.getPayerAlias() });
    },
    signDialog: {
      isOpen: joining.isUnsigned,
      close: joining.forgetUnsigned,
      sign: () => {
        joining.forgetUnsigned();
        setTimeout(contract.open, DIALOG_CLOSES_MS);
      },
    },
    failureDialog: {
      isOpen: joining.hasFailed,
      close: () => joining.giveUp(leave),
    },
  };
}
export type Confirming = ReturnType<typeof useConfirm>;
