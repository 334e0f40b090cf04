import { usePayer } from '@/features/commerce/payment/usePayer';
import { getAmountDue } from '@/features/commerce/rules/getAmountDue';
import { useAppSelector } from '@/foundation/store/hooks';

/** Lets the buyer choose a payment method and, if the method needs one, enter a phone number. */
export function usePaymentChoice() {
  const order = useAppSelector((state) => state.orders.order);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const enteredPhone = useAppSelector((state) => state.subscription.personalData?.mobilePhone);
  const profilePhone = useAppSelector((state) => state.customer.customerProfile?.mobilePhone);
  return usePayer({
    amountDue: getAmountDue(order, reservations),
    facility,
    mobilePhone: enteredPhone ?? profilePhone,
  });
}
