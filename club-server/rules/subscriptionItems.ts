import type { Day, PriceInterval } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import { addDays, addMonths } from '../core/time';
import type { Addition, AnyProduct, StoredOrder, Subscription } from '../records';
import { getPriceAtFacility } from './prices';
import { recalculateOrder } from './recalculateOrder';
import { addArticleItem, addValueCardItem } from './shopItems';

/** `customerType` is a member's own type or, for a guest, the type that they will have after becoming a member. */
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

/** Adds only the subscription itself, and returns the id of the new order item. If it is an addition to another
 * subscription, `parentItemId` is the order item of that subscription. */
function addWithoutAdditions(club: Club, order: StoredOrder, product: Subscription, parentItemId?: number): number {
  const { id: productId, name, boundMonths, priceWithInterval } = product;
  const { interval } = priceWithInterval;
  const id = club.records.orders.nextId();
  const today = club.clock.today();
  const price = getPriceAtFacility(club, order.businessUnit.id, priceWithInterval.price);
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
    ...(parentItemId && { comesWith: parentItemId }),
  });
  return id;
}

function addAddition(club: Club, order: StoredOrder, product: AnyProduct, parentItemId: number) {
  if (product.kind === 'SUBSCRIPTION') addWithoutAdditions(club, order, product, parentItemId);
  if (product.kind === 'ARTICLE') addArticleItem(club, order, product, { comesWith: parentItemId });
  if (product.kind === 'VALUE_CARD') addValueCardItem(club, order, product, { comesWith: parentItemId });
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
