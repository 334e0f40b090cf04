import type { PriceInterval } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import { addDays, addMonths } from '../core/time';
import type { Addition, AnyProduct, StoredOrder, Subscription } from '../records';
import { priceAt } from './prices';
import { reckonOrder } from './recalculateOrder';
import { addArticleItem, addValueCardItem } from './shopItems';

/** A guest may know what type of customer he is going to be. */
type Buyer = { member?: number; customerType?: number };

export const mayBuy = ({ newcomersOnly, customerTypes }: Subscription, { member, customerType }: Buyer) =>
  !(newcomersOnly && member) && (!customerTypes || customerTypes.some((type) => type === customerType));

const endOfFirst = (today: string, { unit, numberOf }: PriceInterval) => {
  const next = unit === 'WEEK' ? addDays(today, 7 * numberOf) : addMonths(today, (unit === 'YEAR' ? 12 : 1) * numberOf);
  return addDays(next, -1);
};

function addOne(club: Club, order: StoredOrder, product: Subscription, comesWith?: number): number {
  const { id: productId, name, boundMonths, priceWithInterval } = product;
  const { interval } = priceWithInterval;
  const id = club.records.orders.nextId();
  const today = club.clock.today();
  const price = priceAt(club, order.businessUnit.id, priceWithInterval.price);
  order.subscriptionItems.push({
    id,
    product: { id: productId, name },
    quantity: 1,
    price,
    subscription: { name },
    boundMonths,
    ...(boundMonths && { boundUntil: addMonths(today, boundMonths) }),
    ...(interval && {
      initialPaymentPeriod: { start: today, end: endOfFirst(today, interval) },
      payRecurring: { price, interval },
    }),
    ...(comesWith && { comesWith }),
  });
  return id;
}

function addAddition(club: Club, order: StoredOrder, product: AnyProduct, comesWith: number) {
  if (product.kind === 'SUBSCRIPTION') addOne(club, order, product, comesWith);
  if (product.kind === 'ARTICLE') addArticleItem(club, order, product, { comesWith });
  if (product.kind === 'VALUE_CARD') addValueCardItem(club, order, product, { comesWith });
}

/** Its mandatory additions come with it, because the app adds only what can be chosen. */
export function addSubscriptionItem(club: Club, order: StoredOrder, product: Subscription): StoredOrder {
  const { members, additions, products } = club.records;
  const member = members.find(order.customer?.id);
  const customerType = member?.customerType.id ?? order.buyerType;
  if (!mayBuy(product, { member: member?.id, customerType })) refuse(409, 'CUSTOMER_TYPE_NOT_APPLICABLE');
  const id = addOne(club, order, product);
  const isMandatory = ({ subscription, selectOptions }: Addition) =>
    subscription === product.id && selectOptions[member ? 'SIGN_SUBSCRIPTION' : 'NEW_CUSTOMER']?.mandatory === true;
  for (const { addition } of additions.where(isMandatory)) addAddition(club, order, products.get(addition.id), id);
  return reckonOrder(club, order);
}
