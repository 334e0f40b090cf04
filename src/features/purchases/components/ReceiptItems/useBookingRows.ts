import type { ServiceOrderItem } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import type { ReceiptRow } from './ReceiptItems';

type TimedItem = Pick<ServiceOrderItem, 'id'> & Partial<ServiceOrderItem>;

/** The rows of what takes place at a facility and lasts for some minutes. */
export function useTimedRows(items: TimedItem[] = [], businessUnit = ''): ReceiptRow[] {
  const { getLocaleDate, getFormattedDuration } = useDateTimeHelper();
  return items.map(({ id, product, duration, price }) => ({
    id,
    price,
    lines: {
      name: product?.name ?? '',
      businessUnit,
      duration:
        duration?.start && duration.end
          ? `${getLocaleDate(duration.start)} - ${getFormattedDuration(duration.start, duration.end, true)}`
          : '',
    },
  }));
}
