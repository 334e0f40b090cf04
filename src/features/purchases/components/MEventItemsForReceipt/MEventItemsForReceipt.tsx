import type { ClubEvent, EventOrderItem } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';

type Props = {
  eventOrderItems?: EventOrderItem[];
  /** They know when the events take place. */
  events?: Pick<ClubEvent, 'eventProduct' | 'duration'>[];
  businessUnit?: string;
};

export function MEventItemsForReceipt({ eventOrderItems = [], events = [], businessUnit = '' }: Props) {
  const { t } = useTranslation();
  const { getLocaleDate } = useDateTimeHelper();
  const getDays = (productId?: number) => {
    const { start, end } = events.find(({ eventProduct }) => eventProduct?.id === productId)?.duration ?? {};
    return start && end ? `${getLocaleDate(start)} - ${getLocaleDate(end)}` : '';
  };
  const rows = eventOrderItems.map(({ id, product, price }) => ({
    id,
    price,
    lines: { name: product?.name ?? '', businessUnit, duration: getDays(product?.id) },
  }));
  return <ReceiptItems heading={t('events:events')} kinds="events" kind="event" rows={rows} />;
}
