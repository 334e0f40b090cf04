import type { ValueCard, ValueCardOnSale } from '../records';
import type { Calendar } from './calendar';
import { kronor } from './money';
import { mainPictures } from './pictures';
import { category } from './webCategories';

const cardProduct = (
  id: number,
  name: string,
  description: string,
  more: Partial<ValueCardOnSale>,
): ValueCardOnSale => ({
  id,
  name,
  description: `<p>${description}</p>`,
  assets: mainPictures(name),
  price: null,
  allowOptionalAmount: false,
  requirePersonConnectionOnInternet: false,
  kind: 'VALUE_CARD',
  categories: [category.valueCards],
  paysFor: [203, 206],
  ...more,
});

export const valueCardProducts = (): ValueCardOnSale[] => [
  cardProduct(601, 'Ten Classes', 'Ten times Garden Yoga for the price of nine. Quiet Breathing counts, too.', {
    price: kronor(900),
    unitsOnCard: 10,
  }),
  cardProduct(602, 'Open Gift Card', 'You choose the amount, your friend does the sweating.', {
    allowOptionalAmount: true,
  }),
  cardProduct(603, "Friends' Card", 'For you, and for the friend who always forgets the purse.', {
    price: kronor(500),
    requirePersonConnectionOnInternet: true,
    imageBanner: { text: 'Members only', backgroundColor: '#6d597a' },
  }),
];

const tenClasses = { id: 601, name: 'Ten Classes' };
const giftCard = { id: 602, name: 'Open Gift Card' };

const card = (id: number, number: string, more: Partial<ValueCard>): ValueCard => ({
  id,
  number,
  type: 'UNIT',
  isValid: true,
  validForProducts: [{ id: 203 }, { id: 206 }],
  valueCardProduct: tenClasses,
  owner: 1001,
  ...more,
});

export const valueCards = ({ month, day }: Calendar): ValueCard[] => [
  card(1, '40010001', { unitsLeft: 5, validUntil: month(10) }),
  card(2, '40010002', { unitsLeft: 1, validUntil: month(2) }),
  card(3, '40010003', {
    type: 'AMOUNT',
    amountLeft: kronor(250),
    validUntil: month(12),
    valueCardProduct: giftCard,
  }),
  card(4, '40010004', { unitsLeft: 0, validUntil: month(3) }),
  card(5, '40010005', { unitsLeft: -2, allowNegativeUnits: true }),
  card(6, '40010006', { unitsLeft: 3, validUntil: day(-5), isValid: false }),
  card(7, '40019999', {
    type: 'AMOUNT',
    amountLeft: kronor(100),
    validUntil: month(12),
    valueCardProduct: giftCard,
    owner: null,
  }),
];
