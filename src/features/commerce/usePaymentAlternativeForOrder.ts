import type { Order } from '@/foundation/models/records';
import { useSetting } from '@/foundation/store/useSetting';
import { getPaymentAlternative } from './rules/paymentAlternative';

/** Returns whether the member must pay for the order now, can only confirm it and pay later, or can choose. */
export function usePaymentAlternativeForOrder(order: Order | null) {
  const service = useSetting('paymentAlternativeService', order?.businessUnit?.id);
  const event = useSetting('paymentAlternativeEvent', order?.businessUnit?.id);
  return getPaymentAlternative(order, service, event);
}
