/*
 * Fills the gallery's table for the cart and checkout: items, confirmation lists, discounts,
 * totals and dialogs. One base item is spread into an example order and an event booking, so the
 * confirmation lists draw from related data. Dialogs are wrapped in OpenedByButton, which hands
 * its child function an open flag and a close function. Other handlers do nothing.
 */
import { View } from 'react-native';
import { MCartFacilityEdit } from '@/features/commerce/components/MCartFacilityEdit/MCartFacilityEdit';
import { MConfirmClassesList } from '@/features/commerce/components/MConfirmClassesList/MConfirmClassesList';
import { MConfirmEventsList } from '@/features/commerce/components/MConfirmEventsList/MConfirmEventsList';
import { MConfirmServiceList } from '@/features/commerce/components/MConfirmServiceList/MConfirmServiceList';
import { MConfirmValueCardList } from '@/features/commerce/components/MConfirmValueCardList/MConfirmValueCardList';
import type { ClubEvent, Order } from '@/foundation/models/records';
import { MCartItem } from '@/ui-kit/cards/MCartItem/MCartItem';
import { MValueCardBanner } from '@/ui-kit/cards/MValueCardBanner/MValueCardBanner';
import { MChooseReceiverModal } from '@/ui-kit/dialogs/MChooseReceiverModal/MChooseReceiverModal';
import { MCouponModal } from '@/ui-kit/dialogs/MCouponModal/MCouponModal';
import { MValueCardEditablePrice } from '@/ui-kit/fields/MValueCardEditablePrice/MValueCardEditablePrice';
import { MConfirmTotal } from '@/ui-kit/papers/MConfirmTotal/MConfirmTotal';
import { MDiscountInfo } from '@/ui-kit/papers/MDiscountInfo/MDiscountInfo';
import { MDiscountLink } from '@/ui-kit/papers/MDiscountLink/MDiscountLink';
import type { Samples } from '../types';
import { OpenedByButton } from './OpenedByButton';

const press = () => undefined;
const sek = (amount: number) => ({ amount, currency: 'SEK' });
const facility = { id: 1, name: 'Kobalune Södermalm' };
/**
 * Both times end in Z and are therefore UTC. They lie 45 minutes apart, in keeping with the
 * product name of the base item.
 */
const duration = { start: '2027-03-09T09:00:00.000Z', end: '2027-03-09T09:45:00.000Z' };
/**
 * Base for the order's lines and the event booking. Each use spreads it and then overrides what
 * differs, so a field changed here reaches every line that does not replace it.
 */
const item = {
  id: 1,
  product: { id: 1, name: 'Massage, 45 minutes, with hot stones' },
  quantity: 1,
  price: sek(59500),
};
/**
 * The two service lines need different ids, so the second overrides 1 with 2. Its price covers the
 * whole line: 3 × 59500 = 178500, and a changed quantity needs a changed price. The cast lets the
 * object stand in for a full order though only these fields are listed; a component reading
 * another field would get undefined without a type error.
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
/**
 * Cast like the order, so only the listed fields exist. The id has to stay equal to the event id
 * in eventItem, the one link between the booking and its event.
 */
const event = { id: 4, name: 'Midsummer run', duration, occasions: { numberOf: 3 } } as ClubEvent;
/**
 * Refers to the event by id alone; name and times are found in the event record passed next to it.
 * The participants list is empty, not missing.
 */
const eventItem = { ...item, event: { id: 4 }, businessUnit: facility, participants: [] };
const card = {
  title: 'Presentkort för hela familjen',
  description: '<p>Pays for classes,<br>massage and whatever the reception sells.</p><p>Valid for a year.</p>',
  price: '1 299.5 kr',
};

export const samples: Samples = {
  MCartItem: [
    {
      title: 'in the cart',
      // Adds the cart's own data to the shared card: ids for item and order, quantity, period and
      // a remove handler. The quantity is text, as is the price.
      Draw: () => (
        <View style={{ paddingTop: 15 }}>
          <MCartItem
            {...card}
            screen="cart"
            selected
            id={1}
            orderId={2}
            period="per pc"
            quantity="3"
            removeCartItemFromOrder={press}
          />
        </View>
      ),
    },
    {
      title: 'in the shop',
      // Without a screen, and with a banner and two press handlers instead of the order data.
      Draw: () => (
        <MCartItem
          {...card}
          selected={false}
          bannerText="Best deal"
          bannerBackgroundColor="#C2185B"
          onPressReadMore={press}
          onPressSelect={press}
        />
      ),
    },
    {
      title: 'with an amount to choose',
      Draw: () => (
        <MCartItem {...card} selected={false} allowOptionalAmount onPressReadMore={press} onPressSelect={press} />
      ),
    },
  ],
  MValueCardBanner: [
    {
      title: 'on the page of one product',
      Draw: () => (
        <View style={{ height: 60 }}>
          <MValueCardBanner bannerText="Best deal" bannerBackgroundColor="#C2185B" type="detail" />
        </View>
      ),
    },
  ],
  MValueCardEditablePrice: [
    {
      title: 'large, with nothing typed',
      // The amount is never stored, since both setters do nothing; optionalAmountValidation stays
      // true whatever is typed.
      Draw: () => (
        <MValueCardEditablePrice
          screen="detail"
          optionalAmountValidation
          setOptionalAmount={press}
          setOptionalAmountValidation={press}
        />
      ),
    },
  ],
  MCartFacilityEdit: [{ title: 'a facility', Draw: () => <MCartFacilityEdit facility={facility.name} /> }],
  MChooseReceiverModal: [
    {
      title: 'asks who gets the card',
      // The setter, the choice of a receiver and the way back all lead to the same close function,
      // so whichever the dialog calls first closes it, and the choice itself is not kept.
      Draw: () => (
        <OpenedByButton title="Choose">
          {(isOpen, close) => (
            <MChooseReceiverModal
              openChooseReceiverModal={isOpen}
              setOpenChooseReceiverModal={close}
              setReceiverForValueCards={close}
              onPressBackReceiverModal={close}
            />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MConfirmValueCardList: [{ title: 'one card', Draw: () => <MConfirmValueCardList orderDetails={order} /> }],
  MConfirmServiceList: [{ title: 'one service, twice', Draw: () => <MConfirmServiceList orderDetails={order} /> }],
  MConfirmClassesList: [{ title: 'one class', Draw: () => <MConfirmClassesList orderDetails={order} /> }],
  MConfirmEventsList: [
    {
      title: 'one event',
      // Both lists are passed: the booked items and the events they point to. Here item and event
      // share id 4.
      Draw: () => <MConfirmEventsList eventOrderItems={[eventItem]} events={[event]} businessUnit={facility} />,
    },
  ],
  MDiscountInfo: [
    { title: 'a coupon', Draw: () => <MDiscountInfo title="Coupon code MAY added Successfully" amount="-100 kr" /> },
  ],
  MDiscountLink: [
    {
      title: 'all ways',
      // Switches on all three enabling flags together, with a handler for the value card and one
      // for the coupon.
      Draw: () => (
        <MDiscountLink
          valueCardEnabled
          valueCardBannerEnabled
          couponCodeEnabled
          onPressValueCardAdd={press}
          onPressCouponCodeAdd={press}
        />
      ),
    },
  ],
  MCouponModal: [
    {
      title: 'a refused code',
      // The error text is fixed, so it is present from the first opening. Adding a code does
      // nothing and neither closes the dialog nor clears the message; only onCloseModal reaches
      // close.
      Draw: () => (
        <OpenedByButton title="Add a coupon">
          {(isOpen, close) => (
            <MCouponModal
              isOpenModal={isOpen}
              onAdd={press}
              onCloseModal={close}
              setCouponCode={press}
              couponCodeDisplayError="Coupon code not found."
            />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MConfirmTotal: [
    { title: 'an amount', Draw: () => <MConfirmTotal label="Total" total="1 299.5 kr" /> },
    { title: 'still reckoned', Draw: () => <MConfirmTotal label="price" total="" loading /> },
    {
      title: 'in two currencies',
      // Both amounts arrive as finished text, brackets included, so no conversion happens in this
      // sample. The default currency code matches the one in the total.
      Draw: () => (
        <MConfirmTotal label="Total" total="75.35 HRK" totalInAlternativePrice="(10 EUR)" defaultCurrencyCode="HRK" />
      ),
    },
  ],
};
