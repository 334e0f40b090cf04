/*
 * Creates the value cards that the shop sells and the ones that already exist. A card counts
 * either units or an amount of money, and the existing cards cover the edge cases of both kinds.
 */
import type { StoredValueCardProduct, ValueCard } from '../records';
import type { Calendar } from './calendar';
import { toMoney } from './money';
import { getMainPictures } from './pictures';
import { categoryIds } from './webCategories';

/**
 * The price is null unless an override sets it, as for the gift card, whose buyer chooses the
 * amount.
 */
const cardProduct = (
  id: number,
  name: string,
  description: string,
  overrides: Partial<StoredValueCardProduct>,
): StoredValueCardProduct => ({
  id,
  name,
  description: `<p>${description}</p>`,
  assets: getMainPictures(name),
  price: null,
  allowOptionalAmount: false,
  requirePersonConnectionOnInternet: false,
  kind: 'VALUE_CARD',
  categories: [categoryIds.valueCards],
  paysFor: [203, 206],
  ...overrides,
});

export const createValueCardProducts = (): StoredValueCardProduct[] => [
  cardProduct(601, 'Ten Classes', 'Ten times Garden Yoga for the price of nine. Quiet Breathing counts, too.', {
    price: toMoney(900),
    unitsOnCard: 10,
  }),
  cardProduct(602, 'Open Gift Card', 'You choose the amount, your friend does the sweating.', {
    allowOptionalAmount: true,
  }),
  cardProduct(603, "Friends' Card", 'For you, and for the friend who always forgets the purse.', {
    price: toMoney(500),
    requirePersonConnectionOnInternet: true,
    imageBanner: { text: 'Members only', backgroundColor: '#6d597a' },
  }),
];

const tenClasses = { id: 601, name: 'Ten Classes' };
const giftCard = { id: 602, name: 'Open Gift Card' };

/**
 * The default is a card with units that belongs to member 1001. Cards of type 'AMOUNT' must
 * replace the product as well, and carry `amountLeft` instead of `unitsLeft`.
 */
const card = (id: number, number: string, overrides: Partial<ValueCard>): ValueCard => ({
  id,
  number,
  type: 'UNIT',
  isValid: true,
  validForProducts: [{ id: 203 }, { id: 206 }],
  valueCardProduct: tenClasses,
  owner: 1001,
  ...overrides,
});

/**
 * `isValid` is not derived from the other fields. Card 6 expired five days ago and says so itself,
 * while the empty card 4 is still valid. Receipts refer to cards 1 and 3.
 */
export const createValueCards = ({ inMonths, inDays }: Calendar): ValueCard[] => [
  card(1, '40010001', { unitsLeft: 5, validUntil: inMonths(10) }),
  card(2, '40010002', { unitsLeft: 1, validUntil: inMonths(2) }),
  card(3, '40010003', {
    type: 'AMOUNT',
    amountLeft: toMoney(250),
    validUntil: inMonths(12),
    valueCardProduct: giftCard,
  }),
  card(4, '40010004', { unitsLeft: 0, validUntil: inMonths(3) }),
  card(5, '40010005', { unitsLeft: -2, allowNegativeUnits: true }),
  card(6, '40010006', { unitsLeft: 3, validUntil: inDays(-5), isValid: false }),
  card(7, '40019999', {
    type: 'AMOUNT',
    amountLeft: toMoney(100),
    validUntil: inMonths(12),
    valueCardProduct: giftCard,
    owner: null,
  }),
];
