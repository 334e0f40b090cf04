/*
 * Supplies gallery previews for the cart and the order confirmation components. One order fixture
 * feeds the cart and the class, service and value card lists, while events come from a separate
 * pair of fixtures, so a change to the order shows in several samples at once. Nothing here holds
 * state, and the remove callbacks do nothing, so the cart stays as it is.
 */
import { ConfirmItem } from '@/features/commerce/components/ConfirmItems/ConfirmItem';
import { MCartFacilityEdit } from '@/features/commerce/components/MCartFacilityEdit/MCartFacilityEdit';
import { MCartItemList } from '@/features/commerce/components/MCartItemList/MCartItemList';
import { MConfirmClassesList } from '@/features/commerce/components/MConfirmClassesList/MConfirmClassesList';
import { MConfirmEventsList } from '@/features/commerce/components/MConfirmEventsList/MConfirmEventsList';
import { MConfirmServiceList } from '@/features/commerce/components/MConfirmServiceList/MConfirmServiceList';
import { MConfirmValueCardList } from '@/features/commerce/components/MConfirmValueCardList/MConfirmValueCardList';
import type { ClubEvent, Order } from '@/foundation/models/records';
import type { Samples } from '../types';

const facility = { id: 1, name: 'Kobalune Södermalm' };

const sek = (amount: number) => ({ amount, currency: 'SEK' });

/**
 * Forty-five minutes, in UTC. The ConfirmItem sample writes out the same slot by hand as 10:00 –
 * 10:45, one hour ahead of UTC, so change both together.
 */
const duration = { start: '2027-03-09T09:00:00.000Z', end: '2027-03-09T09:45:00.000Z' };

/**
 * Base for the order lines and the event line; copies keep its id, quantity and price unless they
 * override them.
 */
const item = {
  id: 1,
  product: { id: 1, name: 'Massage, 45 minutes, with hot stones' },
  quantity: 1,
  price: sek(59500),
};

/**
 * The cast lets the fixture leave out fields of Order, so a component that starts reading another
 * field gets undefined without a type error. Prices are for the whole line: three massages at
 * 59500 make 178500. The second service line takes id 2 to stay distinct from the first.
 */
const order = {
  businessUnit: facility,
  valueCardItems: [{ ...item, product: { id: 3, name: 'Ten classes' }, validUntil: '2028-03-01' }],
  serviceItems: [
    { ...item, duration },
    { ...item, id: 2, quantity: 3, price: sek(178500), duration },
  ],
  groupActivityItems: [{ ...item, product: { id: 2, name: 'Yoga' }, groupActivityItemId: 70, duration }],
} as Order;

const event = { id: 4, name: 'Midsummer run', duration, occasions: { numberOf: 3 } } as ClubEvent;

/**
 * Refers to the event by id alone; the 4 must match event.id, since name and duration are found
 * only there.
 */
const eventItem = { ...item, event: { id: 4 }, businessUnit: facility, participants: [] };

const noop = () => undefined;

export const samples: Samples = {
  MCartFacilityEdit: [{ title: 'a facility', Preview: () => <MCartFacilityEdit facility={facility.name} /> }],
  MCartItemList: [
    {
      title: 'each kind',
      // The product lists are empty, so the names shown can come only from the order's own lines.
      Preview: () => (
        <MCartItemList
          order={order}
          valueCardProducts={[]}
          serviceProducts={[]}
          groupActivityProducts={[]}
          eventsProducts={[]}
          onRemoveValueCardBooking={noop}
          onRemoveServiceBooking={noop}
          onRemoveGroupActivityBooking={noop}
          onRemoveEventBooking={noop}
        />
      ),
    },
  ],
  MConfirmClass: [
    {
      title: 'a class',
      // Date and time arrive as finished text; nothing is derived from the duration fixture.
      Preview: () => (
        <ConfirmItem
          title="Yoga"
          subtitles={{ description: facility.name }}
          price={sek(9900)}
          lines={{ date: 'Tuesday, 9 March', time: '10:00 – 10:45' }}
          rowTestID="class"
        />
      ),
    },
  ],
  MConfirmClassesList: [{ title: 'one class', Preview: () => <MConfirmClassesList orderDetails={order} /> }],
  MConfirmEventsList: [
    {
      title: 'one event',
      Preview: () => <MConfirmEventsList eventOrderItems={[eventItem]} events={[event]} businessUnit={facility} />,
    },
  ],
  MConfirmServiceList: [{ title: 'one service, twice', Preview: () => <MConfirmServiceList orderDetails={order} /> }],
  MConfirmValueCardList: [{ title: 'one card', Preview: () => <MConfirmValueCardList orderDetails={order} /> }],
};
