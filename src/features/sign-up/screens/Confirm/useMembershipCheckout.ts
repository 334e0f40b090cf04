import { useRef, useState } from 'react';
import { usePayment } from '@/features/commerce/payment/usePayment';
import { refreshSignUpOrder } from '@/features/commerce/store/orders/operations';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import type { ErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { type PaymentChoice, prepareMembershipPayment } from '../../store/joining/operations';
import type { PbsConsentInfo } from '../../store/payment/actions';

/** Handles the payment of a membership, from a press on Confirm to the result page. While `page` is set, show it
 * instead of the steps. Once `hasOpenedResult` is true, show nothing. */
export function useMembershipCheckout(pbsConsentInfo: PbsConsentInfo | null) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const orderId = useAppSelector((state) => state.orders.createdOrder?.id);
  /** What was selected when Confirm was pressed. A ref, because `pay` needs it before the next render. */
  const paymentChoice = useRef<PaymentChoice>({});
  const [isSignDialogOpen, setIsSignDialogOpen] = useState(false);
  const [hasOpenedResult, setHasOpenedResult] = useState(false);

  const showWarning = ({ code, options }: ErrorMessage) => showToast(t(`errors:${code}`, options), 'error');
  const { pay, ...payment } = usePayment({
    payableType: 'order',
    requestLink: async () => {
      const { result, error } = await dispatch(
        prepareMembershipPayment(pbsConsentInfo, paymentChoice.current, showWarning),
      );
      if (error) return { error };
      if (result !== 'UNSIGNED') return { result };
      setIsSignDialogOpen(true);
      return undefined;
    },
    fetchOrder: orderId ? () => dispatch(refreshSignUpOrder(orderId)) : undefined,
    onResult: ({ receiptid: receiptID = '', orderid: orderID = '', error, created }) => {
      setHasOpenedResult(true);
      navigate('PaymentResult', { receiptID, orderID, error, created });
    },
  });

  return {
    ...payment,
    showWarning,
    hasOpenedResult,
    /** Opens when Confirm is pressed before the contract has been signed. */
    isSignDialogOpen,
    closeSignDialog: () => setIsSignDialogOpen(false),
    confirm: (newChoice: PaymentChoice) => {
      paymentChoice.current = newChoice;
      void pay();
    },
  };
}
export type MembershipCheckout = ReturnType<typeof useMembershipCheckout>;
