import type { ServiceOrderItem } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import type { ReceiptRow } from './ReceiptItems';

type BookedItem = Pick<ServiceOrderItem, 'id'> & Partial<ServiceOrderItem>;

/** Creates the rows of a receipt for booked classes or services, with the facility, date and duration of each
 * booking. */
export function useBookingRows(items: BookedItem[] = [], businessUnit = ''): ReceiptRow[] {
  const { getLocaleDate, getFormattedDuration } = useDateTimeHelper();
  return items.map(({ id, product, duration, price }) => ({
    id,
    price,
    lines: {
      name: product?.name ?? '',
      businessUnit,
      // `true` adds a dot, as in "60 min."
      duration:
        duration?.start && duration.end
          ? `${getLocaleDate(duration.start)} - ${getFormattedDuration(duration.start, duration.end, true)}`
          : '',
    },
  }));
}
