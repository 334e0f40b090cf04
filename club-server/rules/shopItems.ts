import type { Club } from '../core/club';
import { throwFieldError, throwHttpError } from '../core/httpErrors';
import { addMonths } from '../core/time';
import type { Article, StoredOrder, StoredValueCardProduct } from '../records';
import { getPriceAtFacility } from './prices';
import { recalculateOrder } from './recalculateOrder';

const valueCardValidityMonths = 12;

type ValueCardOptions = { amount?: number; receiver?: string; comesWith?: number };

/** Adds a value card to an order. A card without a fixed price costs the `amount` that the buyer chose. A gift is sent
 * to the email address in `receiver`. With `comesWith`, the card is a mandatory addition to the subscription item with
 * that id. */
export function addValueCardItem(
  club: Club,
  order: StoredOrder,
  cardProduct: StoredValueCardProduct,
  options: ValueCardOptions = {},
): StoredOrder {
  const { amount = 0, receiver, comesWith } = options;
  if (!cardProduct.price && amount <= 0) throwFieldError('amount', 'FIELD_MANDATORY');
  order.valueCardItems.push({
    id: club.records.orders.nextId(),
    product: { id: cardProduct.id, name: cardProduct.name },
    quantity: 1,
    // The currency can stay empty here, because `getPriceAtFacility` returns the facility's currency.
    price: getPriceAtFacility(club, order.businessUnit.id, cardProduct.price ?? { amount, currency: '' }),
    validUntil: addMonths(club.clock.today(), valueCardValidityMonths),
    ...(receiver && { receiverTarget: receiver }),
    ...(comesWith && { comesWith }),
  });
  return recalculateOrder(club, order);
}

type ArticleOptions = { quantity?: number; comesWith?: number };

/** Adds an article to an order. With `comesWith`, it is a mandatory addition to the subscription item with that id. */
export function addArticleItem(
  club: Club,
  order: StoredOrder,
  article: Article,
  options: ArticleOptions = {},
): StoredOrder {
  const { quantity = 1, comesWith } = options;
  order.articleItems.push({
    id: club.records.orders.nextId(),
    product: { id: article.id, name: article.name },
    quantity,
    price: getPriceAtFacility(club, order.businessUnit.id, article.price, quantity),
    ...(comesWith && { comesWith }),
  });
  return recalculateOrder(club, order);
}

export function changeArticleQuantity(club: Club, order: StoredOrder, itemId: number, quantity: number): StoredOrder {
  const item = order.articleItems.find(({ id }) => id === itemId) ?? throwHttpError(404, 'ID_NOT_FOUND');
  const { amount, currency } = item.price;
  item.price = { amount: (amount / item.quantity) * quantity, currency };
  item.quantity = quantity;
  return recalculateOrder(club, order);
}
