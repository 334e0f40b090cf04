import type { ClubEvent, EventOrderItem } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';

type Props = {
  eventOrderItems?: EventOrderItem[];
  /** The loaded events. Their dates are shown, because the order items have none. */
  events?: Pick<ClubEvent, 'id' | 'eventProduct' | 'duration'>[];
  businessUnit?: string;
};

export function MEventItemsForReceipt({ eventOrderItems = [], events = [], businessUnit = '' }: Props) {
  const { t } = useTranslation();
  const { getLocaleDate } = useDateTimeHelper();
  /** Formats the dates of an event. If the event isn't loaded, uses another event of the same product. */
  const formatDates = ({ event, product }: EventOrderItem) => {
    const loadedEvent =
      events.find(({ id }) => id === event?.id) ?? events.find(({ eventProduct }) => eventProduct?.id === product?.id);
    const { start, end } = loadedEvent?.duration ?? {};
    return start && end ? `${getLocaleDate(start)} - ${getLocaleDate(end)}` : '';
  };
  const rows = eventOrderItems.map((item) => ({
    id: item.id,
    price: item.price,
    lines: { name: item.product?.name ?? '', businessUnit, duration: formatDates(item) },
  }));
  return <ReceiptItems heading={t('events:events')} testIdPlural="events" testIdSingular="event" rows={rows} />;
}
