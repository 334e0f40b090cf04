/*
 * Checks the rules for additions from offer to order: which ones a buyer is offered, how they are
 * sorted and preselected, what ends up in the order, and which button a card shows. The tests
 * build their offers with `anOffer`, and most share the list `offers` and the buyer `newcomer`, so
 * a change to either affects several expected results.
 */
import type { DebitMethod, ProductAddition, SelectOption } from '@/foundation/models/records';
import {
  getAdditionsForOrder,
  getButtonType,
  getPreselectedAdditions,
  isAdditionOffered,
  keepOfferedAdditions,
  removeOne,
  sortAdditions,
} from './additions';

/**
 * With all flags off, a test names only the flags it is about.
 */
const plain: SelectOption = { mandatory: false, preSelected: false, suggested: false };

type Offer = Partial<SelectOption> & {
  price?: number;
  productType?: ProductAddition['addition']['productType'];
  debitMethod?: DebitMethod;
};
/**
 * Fills in only `NEW_CUSTOMER`, so none of these additions is offered to members. The offer and
 * its addition get the same id, and the default manual debit suits a membership with either debit
 * method.
 */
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
  { buyer: 'a newcomer', purchase: newcomer, debit: 'DIRECT_DEBIT_SE' as const, isOffered: true },
  {
    buyer: 'a member, if the addition is only for newcomers',
    purchase: { ...newcomer, isMember: true },
    debit: 'MANUAL_DEBIT' as const,
    isOffered: false,
  },
  {
    buyer: 'a newcomer with a membership on manual debit, if the addition is on direct debit',
    purchase: { isMember: false, subscription: { debitMethod: 'MANUAL_DEBIT' as const } },
    debit: 'DIRECT_DEBIT_SE' as const,
    isOffered: false,
  },
])('isAdditionOffered returns $isOffered for $buyer', ({ purchase, debit, isOffered }) => {
  // The second row fails because members have no select option, the third because a manual-debit
  // membership excludes additions on direct debit.
  expect(isAdditionOffered(anOffer(1, { debitMethod: debit }), purchase)).toBe(isOffered);
});

/**
 * Each entry has its own mix of flags and price. Their order matters, because it settles ties in
 * the sorting and the order of the other results.
 */
const offers = [
  anOffer(1),
  anOffer(2, { preSelected: true, price: 0 }),
  anOffer(3, { suggested: true, preSelected: true }),
  anOffer(4, { mandatory: true }),
  anOffer(5, { mandatory: true, price: 0 }),
  anOffer(6, { mandatory: true, preSelected: true, price: 0 }),
  anOffer(7, { suggested: true }),
];

// The priorities are 6 for id 6 (3 + 2 + 1), 5 for id 5 (3 + 2), 3 for id 2 (2 + 1), 3 for id 4
// and 0 for id 1. Ids 2 and 4 tie and keep their order from `offers`, as sorting is stable. Id 3
// is preselected, but being suggested keeps it out of the main list.
it('lists mandatory, free and preselected additions first, and suggested ones separately', () => {
  const { mainOffers, suggestions } = sortAdditions(offers, newcomer);
  expect(mainOffers.map(({ id }) => id)).toEqual([6, 5, 2, 4, 1]);
  expect(suggestions.map(({ id }) => id)).toEqual([3, 7]);
});

it('selects the preselected additions, and marks those that are mandatory', () => {
  const chosen = getPreselectedAdditions(offers, newcomer).map(({ id, isMandatory }) => ({ id, isMandatory }));
  expect(chosen).toEqual([
    { id: 2, isMandatory: false },
    { id: 3, isMandatory: false },
    { id: 6, isMandatory: true },
  ]);
});

// Id 6 is both mandatory and preselected, yet appears once, because chosen entries that are also
// mandatory are dropped. Id 2 is free but stays, since only value cards are left out for lacking a
// price.
it('includes mandatory additions in the order even if they were not selected', () => {
  const ordered = getAdditionsForOrder(offers, newcomer, getPreselectedAdditions(offers, newcomer));
  expect(ordered.map(({ id, isMandatory }) => [id, Boolean(isMandatory)])).toEqual([
    [4, true],
    [5, true],
    [6, true],
    [2, false],
    [3, false],
  ]);
});

it('leaves selected value cards out of the order if they are free and optional', () => {
  const freeCard = anOffer(9, { productType: 'VALUE_CARD', price: 0 });
  expect(getAdditionsForOrder([freeCard], newcomer, [freeCard.addition])).toEqual([]);
});

// The first check shows that nothing is lost while the buyer's status is unchanged.
it('removes selected additions that only newcomers can buy, once the buyer has become a member', () => {
  const chosen = getPreselectedAdditions(offers, newcomer);
  expect(keepOfferedAdditions(offers, newcomer, chosen)).toEqual(chosen);
  expect(keepOfferedAdditions(offers, { ...newcomer, isMember: true }, chosen)).toEqual([]);
});

// The first two rows are articles by default, so they also prove that being mandatory is checked
// before the product type.
it.each([
  { addition: 'a free mandatory addition', offer: { mandatory: true, price: 0 }, isChosen: true, button: 'INCLUDED' },
  { addition: 'a mandatory addition', offer: { mandatory: true }, isChosen: true, button: 'REQUIRED' },
  {
    addition: 'a selected value card',
    offer: { productType: 'VALUE_CARD' as const },
    isChosen: true,
    button: 'ADDED',
  },
  {
    addition: 'a membership that is not selected',
    offer: { productType: 'SUBSCRIPTION' as const },
    isChosen: false,
    button: 'ADD',
  },
  { addition: 'a selected article', offer: { productType: 'ARTICLE' as const }, isChosen: true, button: 'STEPPER' },
])('getButtonType returns $button for $addition', ({ offer, isChosen, button }) => {
  expect(getButtonType(anOffer(1, offer), false, isChosen)).toBe(button);
});

it('removes only one unit of an article that is selected twice', () => {
  const [towel] = getPreselectedAdditions([anOffer(8, { preSelected: true })], newcomer);
  // Stops with a clear message if nothing was preselected, and rules out undefined for the type
  // checker.
  if (!towel) throw new Error('The towel is preselected');
  // Both entries are the same object, so removal has to go by position; a filter on the id would
  // remove both.
  expect(removeOne([towel, towel], 8)).toHaveLength(1);
  // An unknown id gives the index -1, which matches no position, so the list stays as it is.
  expect(removeOne([towel], 9)).toHaveLength(1);
});
