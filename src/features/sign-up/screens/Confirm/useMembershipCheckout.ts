import { useRef, useState } from 'react';
import { usePayment } from '@/features/commerce/payment/usePayment';
import { lookAtOrder } from '@/features/commerce/store/orders/operations';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import type { ErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { joinClub, type PaymentChoice } from '../../store/joining/operations';
import type { PbsConsentInfo } from '../../store/payment/actions';

/** The road from Confirm to the bank's page and the result. It belongs to the whole sign-up, whose steps give way to
 * `page` while it is there, and to nothing once `hasEnded`. */
export function useJoining(pbsConsentInfo: PbsConsentInfo | null) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const orderId = useAppSelector((state) => state.orders.createdOrder?.id);
  const choice = useRef<PaymentChoice>({});
  const [isUnsigned, setIsUnsigned] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);

  const warn = ({ code, options }: ErrorMessage) => showToast(t(`errors:${code}`, options), 'error');
  const { pay, ...payment } = usePayment({
    paid: 'order',
    requestLink: async () => {
      const { result, error } = await dispatch(joinClub(pbsConsentInfo, choice.current, warn));
      if (error) return { error };
      if (result !== 'UNSIGNED') return { result };
      setIsUnsigned(true);
      return undefined;
    },
    readOrder: orderId ? () => dispatch(lookAtOrder(orderId)) : undefined,
    onEnd: ({ receiptid: receiptID = '', orderid: orderID = '', error, created }) => {
      setHasEnded(true);
      navigate('PaymentResult', { receiptID, orderID, error, created });
    },
  });

  return {
    ...payment,
    warn,
    hasEnded,
    /** The contract has to be signed before the bank's page comes. */
    isUnsigned,
    forgetUnsigned: () => setIsUnsigned(false),
    confirm: (chosen: PaymentChoice) => {
      choice.current = chosen;
      void pay();
    },
  };
}
export type Joining = ReturnType<typeof useJoining>;
