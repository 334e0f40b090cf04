/*
 * Lists the ordered items by kind, with one component each for value cards, services, classes and
 * events. The order says what was bought, and the products from the store add what the order items
 * lack. Nothing is loaded here.
 */
import type { Order } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { MConfirmClassesList } from '../../components/MConfirmClassesList/MConfirmClassesList';
import { MConfirmEventsList } from '../../components/MConfirmEventsList/MConfirmEventsList';
import { MConfirmServiceList } from '../../components/MConfirmServiceList/MConfirmServiceList';
import { MConfirmValueCardList } from '../../components/MConfirmValueCardList/MConfirmValueCardList';

/** The items of the order. Their images come from the products that the cart screen has loaded. */
export function OrderedItems({ order }: { order: Order }) {
  const valueCards = useAppSelector((state) => state.products.valueCards);
  const serviceProducts = useAppSelector((state) => state.products.serviceProducts);
  const groupActivities = useAppSelector((state) => state.products.groupActivities);
  const eventsProducts = useAppSelector((state) => state.products.eventsProducts);
  // Events need a second source besides their products: the event details, which are kept in
  // another part of the store.
  const events = useAppSelector((state) => state.events.eventsDetails);
  // The first three lists get the whole order and pick their own items from it. The events list
  // gets just the event items and the facility.
  return (
    <>
      <MConfirmValueCardList data={valueCards} orderDetails={order} />
      <MConfirmServiceList data={serviceProducts} orderDetails={order} />
      <MConfirmClassesList data={groupActivities} orderDetails={order} />
      <MConfirmEventsList
        eventProducts={eventsProducts}
        eventOrderItems={order.eventItems}
        events={events}
        businessUnit={order.businessUnit}
      />
    </>
  );
}
