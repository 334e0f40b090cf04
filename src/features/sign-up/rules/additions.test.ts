import type { DebitMethod, ProductAddition, SelectOption } from '@/foundation/models/records';
import {
  getButtonType,
  getPreselected,
  getStillOffered,
  getWantedAdditions,
  isAdditionOffered,
  removeOne,
  sortAdditions,
} from './additions';

const plain: SelectOption = { mandatory: false, preSelected: false, suggested: false };

type Offer = Partial<SelectOption> & {
  price?: number;
  productType?: ProductAddition['addition']['productType'];
  debitMethod?: DebitMethod;
};
const anOffer = (
  id: number,
  { price = 100, productType = 'ARTICLE', debitMethod = 'MANUAL_DEBIT', ...options }: Offer = {},
): ProductAddition => ({
  id,
  addition: {
    id,
    name: `Addition ${id}`,
    description: '',
    assets: [],
    allowedToOrder: true,
    debitMethod,
    productType,
    priceWithInterval: { price: { amount: price, currency: 'SEK' } },
  },
  selectOptions: { NEW_CUSTOMER: { ...plain, ...options } },
});
const newcomer = { isMember: false, subscription: { debitMethod: 'DIRECT_DEBIT_SE' as const } };

it.each([
  { who: 'a newcomer', purchase: newcomer, debit: 'DIRECT_DEBIT_SE' as const, isOffered: true },
  { who: 'a member', purchase: { ...newcomer, isMember: true }, debit: 'MANUAL_DEBIT' as const, isOffered: false },
  {
    who: 'who pays at once',
    purchase: { isMember: false, subscription: { debitMethod: 'MANUAL_DEBIT' as const } },
    debit: 'DIRECT_DEBIT_SE' as const,
    isOffered: false,
  },
])('offers $who what is paid by $debit: $isOffered', ({ purchase, debit, isOffered }) => {
  expect(isAdditionOffered(anOffer(1, { debitMethod: debit }), purchase)).toBe(isOffered);
});

const offers = [
  anOffer(1),
  anOffer(2, { preSelected: true, price: 0 }),
  anOffer(3, { suggested: true, preSelected: true }),
  anOffer(4, { mandatory: true }),
  anOffer(5, { mandatory: true, price: 0 }),
  anOffer(6, { mandatory: true, preSelected: true, price: 0 }),
  anOffer(7, { suggested: true }),
];

it("begins with what has to be, and keeps the club's order among equals", () => {
  const { main, suggestions } = sortAdditions(offers, newcomer);
  expect(main.map(({ id }) => id)).toEqual([6, 5, 2, 4, 1]);
  expect(suggestions.map(({ id }) => id)).toEqual([3, 7]);
});

it('puts in what is preselected, and says what had to be', () => {
  const chosen = getPreselected(offers, newcomer).map(({ id, isMandatory }) => ({ id, isMandatory }));
  expect(chosen).toEqual([
    { id: 2, isMandatory: false },
    { id: 3, isMandatory: false },
    { id: 6, isMandatory: true },
  ]);
});

it('wants what is mandatory without its being chosen, and no value card that costs nothing', () => {
  const freeCard = anOffer(9, { productType: 'VALUE_CARD', price: 0 });
  const chosen = [...getPreselected(offers, newcomer), freeCard.addition];
  const wanted = getWantedAdditions([...offers, freeCard], newcomer, chosen);
  expect(wanted.map(({ id, isMandatory }) => [id, Boolean(isMandatory)])).toEqual([
    [4, true],
    [5, true],
    [6, true],
    [2, false],
    [3, false],
  ]);
});

it('forgets what was chosen as a newcomer and is not offered to members', () => {
  const chosen = getPreselected(offers, newcomer);
  expect(getStillOffered(offers, newcomer, chosen)).toEqual(chosen);
  expect(getStillOffered(offers, { ...newcomer, isMember: true }, chosen)).toEqual([]);
});

it.each([
  { offer: { mandatory: true, price: 0 }, isChosen: true, button: 'INCLUDED' },
  { offer: { mandatory: true }, isChosen: true, button: 'REQUIRED' },
  { offer: { productType: 'VALUE_CARD' as const }, isChosen: true, button: 'ADDED' },
  { offer: { productType: 'SUBSCRIPTION' as const }, isChosen: false, button: 'ADD' },
  { offer: { productType: 'ARTICLE' as const }, isChosen: true, button: 'STEPPER' },
])('$offer, chosen: $isChosen, has $button', ({ offer, isChosen, button }) => {
  expect(getButtonType(anOffer(1, offer), false, isChosen)).toBe(button);
});

it('takes out one piece at a time', () => {
  const [towel] = getPreselected([anOffer(8, { preSelected: true })], newcomer);
  if (!towel) throw new Error('The towel is preselected');
  expect(removeOne([towel, towel], 8)).toHaveLength(1);
  expect(removeOne([towel], 9)).toHaveLength(1);
});
