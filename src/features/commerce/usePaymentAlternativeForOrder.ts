import type { Order } from '@/foundation/models/records';
import { useSetting } from '@/foundation/store/useSetting';
import { getPaymentAlternative } from './rules/paymentAlternative';

/** Whether the order must be paid now, can only be confirmed, or leaves it to the member. */
export function usePaymentAlternativeForOrder(order: Order | null) {
  const service = useSetting('paymentAlternativeService', order?.businessUnit?.id);
  const event = useSetting('paymentAlternativeEvent', order?.businessUnit?.id);
  return getPaymentAlternative(order, service, event);
}
