import type { Day, PriceInterval } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import { addDays, addMonths } from '../core/time';
import type { Addition, AnyProduct, StoredOrder, Subscription } from '../records';
import { getLocalPrice } from './prices';
import { recalculateOrder } from './recalculateOrder';
import { addArticleItem, addValueCardItem } from './shopItems';

/** For a guest, `customerType` is the type that they want to have as a member. */
type Buyer = { memberId?: number; customerType?: number };

export function canBuySubscription(product: Subscription, { memberId, customerType }: Buyer) {
  const { newcomersOnly, customerTypes } = product;
  if (newcomersOnly && memberId) return false;
  return !customerTypes || customerTypes.some((type) => type === customerType);
}

function getSecondPeriodStart(today: Day, { unit, numberOf }: PriceInterval) {
  if (unit === 'WEEK') return addDays(today, 7 * numberOf);
  return addMonths(today, unit === 'YEAR' ? 12 * numberOf : numberOf);
}

/** Adds a subscription without its additions, and returns the id of the new order item. With `comesWith`, the
 * subscription is itself an addition to the subscription item with that id. */
function addWithoutAdditions(club: Club, order: StoredOrder, product: Subscription, comesWith?: number): number {
  const { id: productId, name, boundMonths, priceWithInterval } = product;
  const { interval } = priceWithInterval;
  const id = club.records.orders.nextId();
  const today = club.clock.today();
  const price = getLocalPrice(club, order.businessUnit.id, priceWithInterval.price);
  order.subscriptionItems.push({
    id,
    product: { id: productId, name },
    quantity: 1,
    price,
    subscription: { name },
    boundMonths,
    ...(boundMonths && { boundUntil: addMonths(today, boundMonths) }),
    ...(interval && {
      initialPaymentPeriod: { start: today, end: addDays(getSecondPeriodStart(today, interval), -1) },
      payRecurring: { price, interval },
    }),
    ...(comesWith && { comesWith }),
  });
  return id;
}

function addAddition(club: Club, order: StoredOrder, product: AnyProduct, comesWith: number) {
  if (product.kind === 'SUBSCRIPTION') addWithoutAdditions(club, order, product, comesWith);
  if (product.kind === 'ARTICLE') addArticleItem(club, order, product, { comesWith });
  if (product.kind === 'VALUE_CARD') addValueCardItem(club, order, product, { comesWith });
}

/** Adds a subscription together with its mandatory additions, because the app only adds the optional ones. */
export function addSubscriptionItem(club: Club, order: StoredOrder, product: Subscription): StoredOrder {
  const { members, additions, products } = club.records;
  const member = members.find(order.customer?.id);
  const customerType = member?.customerType.id ?? order.buyerType;
  if (!canBuySubscription(product, { memberId: member?.id, customerType }))
    throwHttpError(409, 'CUSTOMER_TYPE_NOT_APPLICABLE');
  const subscriptionItemId = addWithoutAdditions(club, order, product);
  // An addition can be mandatory for members, for new members, or for both.
  const isMandatory = ({ subscription, selectOptions }: Addition) =>
    subscription === product.id && selectOptions[member ? 'SIGN_SUBSCRIPTION' : 'NEW_CUSTOMER']?.mandatory === true;
  for (const { addition } of additions.where(isMandatory))
    addAddition(club, order, products.get(addition.id), subscriptionItemId);
  return recalculateOrder(club, order);
}
