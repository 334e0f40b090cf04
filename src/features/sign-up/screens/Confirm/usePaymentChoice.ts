import { usePayer } from '@/features/commerce/payment/usePayer';
import { getAmountDue } from '@/features/commerce/rules/getAmountDue';
import { useAppSelector } from '@/foundation/store/hooks';

/** By which method the membership is paid, and on whose phone. */
export function usePaymentChoice() {
  const order = useAppSelector((state) => state.orders.order);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const entered = useAppSelector((state) => state.subscription.personalData?.mobilePhone);
  const known = useAppSelector((state) => state.customer.customerProfile?.mobilePhone);
  return usePayer({ amountDue: getAmountDue(order, reservations), facility, mobilePhone: entered ?? known });
}
