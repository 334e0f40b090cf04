import type { ClubEvent, EventOrderItem } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { ReceiptItems } from '../ReceiptItems/ReceiptItems';

type Props = {
  eventOrderItems?: EventOrderItem[];
  /** They know when the events take place. */
  events?: Pick<ClubEvent, 'id' | 'eventProduct' | 'duration'>[];
  businessUnit?: string;
};

export function MEventItemsForReceipt({ eventOrderItems = [], events = [], businessUnit = '' }: Props) {
  const { t } = useTranslation();
  const { getLocaleDate } = useDateTimeHelper();
  const getDays = ({ event, product }: EventOrderItem) => {
    const known =
      events.find(({ id }) => id === event?.id) ?? events.find(({ eventProduct }) => eventProduct?.id === product?.id);
    const { start, end } = known?.duration ?? {};
    return start && end ? `${getLocaleDate(start)} - ${getLocaleDate(end)}` : '';
  };
  const rows = eventOrderItems.map((item) => ({
    id: item.id,
    price: item.price,
    lines: { name: item.product?.name ?? '', businessUnit, duration: getDays(item) },
  }));
  return <ReceiptItems heading={t('events:events')} kinds="events" kind="event" rows={rows} />;
}
