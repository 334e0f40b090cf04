import type { Club } from '../core/club';
import { refuse, refuseField } from '../core/httpErrors';
import { addMonths } from '../core/time';
import type { Article, StoredOrder, ValueCardOnSale } from '../records';
import { priceAt } from './prices';
import { reckonOrder } from './recalculateOrder';

const monthsOfValueCard = 12;

type Gift = { amount?: number; receiver?: string; comesWith?: number };

/** `amount` is what the buyer chose to give, where the card leaves it open. */
export function addValueCardItem(club: Club, order: StoredOrder, card: ValueCardOnSale, gift: Gift = {}): StoredOrder {
  const { amount = 0, receiver, comesWith } = gift;
  if (!card.price && amount <= 0) refuseField('amount', 'FIELD_MANDATORY');
  order.valueCardItems.push({
    id: club.records.orders.nextId(),
    product: { id: card.id, name: card.name },
    quantity: 1,
    price: priceAt(club, order.businessUnit.id, card.price ?? { amount, currency: '' }),
    validUntil: addMonths(club.clock.today(), monthsOfValueCard),
    ...(receiver && { receiverTarget: receiver }),
    ...(comesWith && { comesWith }),
  });
  return reckonOrder(club, order);
}

type Bundle = { quantity?: number; comesWith?: number };

export function addArticleItem(club: Club, order: StoredOrder, article: Article, bundle: Bundle = {}): StoredOrder {
  const { quantity = 1, comesWith } = bundle;
  order.articleItems.push({
    id: club.records.orders.nextId(),
    product: { id: article.id, name: article.name },
    quantity,
    price: priceAt(club, order.businessUnit.id, article.price, quantity),
    ...(comesWith && { comesWith }),
  });
  return reckonOrder(club, order);
}

export function changeQuantity(club: Club, order: StoredOrder, itemId: number, quantity: number): StoredOrder {
  const item = order.articleItems.find(({ id }) => id === itemId) ?? refuse(404, 'ID_NOT_FOUND');
  const { amount, currency } = item.price;
  item.price = { amount: (amount / item.quantity) * quantity, currency };
  item.quantity = quantity;
  return reckonOrder(club, order);
}
