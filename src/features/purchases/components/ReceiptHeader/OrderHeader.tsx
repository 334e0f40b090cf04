import type { Order } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { MOrderDetails } from '@/ui-kit/receipts/MOrderDetails/MOrderDetails';

/** Shows the date, number and facility of an order that has no receipt yet. */
export function OrderHeader({ order, number = '-' }: { order: Order; number?: number | string }) {
  const { getLocaleDateAndTime } = useDateTimeHelper();
  return (
    <MOrderDetails
      date={getLocaleDateAndTime(order.created)}
      orderNumber={String(number)}
      facilityName={order.businessUnit?.name || '-'}
    />
  );
}
