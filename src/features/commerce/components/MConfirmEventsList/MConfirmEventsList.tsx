/*
 * Turns the event items of an order into rows for `ConfirmItems`. It joins each item with two
 * lists: its product by product id, for the image, and its event by event id, for the name, dates
 * and number of occasions. Either may be missing, and the row is still shown.
 */
import type { ClubEvent, EventOrderItem, EventProduct, Named } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { ConfirmItems } from '../ConfirmItems/ConfirmItems';

type Props = {
  eventOrderItems: EventOrderItem[];
  /** The products in the order. Only their images are used. */
  eventProducts?: EventProduct[];
  /** The events in the order, with details such as names and dates. */
  events?: ClubEvent[];
  businessUnit?: Named;
};

/** Has the same test ids as `MConfirmClassesList`. */
export function MConfirmEventsList({ eventOrderItems, eventProducts, events, businessUnit }: Props) {
  const { t } = useTranslation();
  const { getLocaleDate } = useDateTimeHelper();
  const getDates = ({ duration }: ClubEvent) =>
    `${t('common:start')} - ${getLocaleDate(duration?.start)} ${t('common:end')} - ${getLocaleDate(duration?.end)}`;
  const rows = eventOrderItems.map(({ id, product, price, event: { id: eventId } }) => {
    // Until the event is found, the title is the product's name and both lines are empty strings.
    const event = events?.find((candidate) => candidate.id === eventId);
    // Missing and 0 both leave the line empty; 8 gives "8" followed by the translated word.
    const occasions = event?.occasions?.numberOf;
    return {
      id,
      price,
      product: eventProducts?.find((candidate) => candidate.id === product.id),
      title: event?.name ?? product.name,
      subtitles: { description: businessUnit?.name ?? '' },
      lines: {
        date: event ? getDates(event) : '',
        duration: occasions ? `${occasions} ${t('common:occasions')}` : '',
      },
    };
  });
  return (
    <ConfirmItems
      heading={t('orders:yourEvents')}
      headingTestID="your_classes_text"
      rows={rows}
      rowTestID="class_confirm_item"
    />
  );
}
