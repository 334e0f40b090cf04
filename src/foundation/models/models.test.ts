/*
 * Checks the models that wrap server records, by building each from an incomplete record and
 * comparing the answers of its methods with a table of cases. The constants declared between the
 * tables are shared: rows spread them into new objects and override single fields, so a change to
 * one of them can alter the outcome of several tables. The last table renders the memoizing hooks
 * instead, and checks that a model keeps its identity exactly as long as its record does.
 */
import { renderHook } from '@testing-library/react-native';
import type {
  CustomerValueCard,
  GroupActivityBooking,
  GroupActivityProduct,
  Order,
  ReceiptData,
  WebCategory,
} from './records';
import { useMemoizedCustomer } from './VyrCustomer';
import { VyrGroupActivityBooking } from './VyrGroupActivityBooking';
import { useMemoizedGroupActivityProduct, VyrGroupActivityProduct } from './VyrGroupActivityProduct';
import { useMemoizedOrder, VyrOrder } from './VyrOrder';
import { useMemoizedReceipt, VyrReceipt } from './VyrReceipt';
import { useMemoizedValueCardList, VyrValueCard } from './VyrValueCard';
import { useMemoizedWebCategories, VyrWebCategory } from './VyrWebCategory';

/** Turns some fields into a record, because the server may leave out any of the others. */
const asRecord = <Data>(fields: Partial<Data>) => fields as Data;

/**
 * The refund table expects this very amount and currency, written as `500 SEK`.
 */
const price = { amount: 500, currency: 'SEK' };
/**
 * The item id 1 differs from the product id 5 on purpose of the value card cases: a card lists
 * product ids, so matching by item id would find nothing.
 */
const towel = { id: 1, product: { id: 5, name: 'Towel' }, quantity: 1, price };
/**
 * Each call builds a new model, so two cards made from the same fields can still be told apart by
 * `toBe`.
 */
const createValueCard = (fields: Partial<CustomerValueCard>) => new VyrValueCard(asRecord(fields));

type OrderCase = {
  orderKind: string;
  /**
   * Null is a case of its own: the model is then built without any record.
   */
  order: Partial<Order> | null;
  isAnonymous: boolean;
  /**
   * The expected sum over the item lists: two articles and one entry give 3.
   */
  items: number;
  /**
   * The expected number of items that the cart shows. Articles and entries add nothing to it,
   * while a value card item adds 1.
   */
  inCart: number;
};

// Both a missing customer and a customer with the id 0 must count as anonymous. Most rows leave
// out item lists, which the model has to treat as empty ones.
it.each<OrderCase>([
  { orderKind: 'a missing order', order: null, isAnonymous: true, items: 0, inCart: 0 },
  { orderKind: 'an empty order', order: { customer: { id: 0 } }, isAnonymous: true, items: 0, inCart: 0 },
  {
    orderKind: 'an order of articles and entries',
    order: { customer: { id: 42 }, articleItems: [towel, towel], entryItems: [towel] },
    isAnonymous: false,
    items: 3,
    inCart: 0,
  },
  {
    orderKind: 'an order of a value card',
    order: { valueCardItems: [{ ...towel, validUntil: '2025-12-31' }] },
    isAnonymous: true,
    items: 1,
    inCart: 1,
  },
])(
  'counts $items items in $orderKind, and shows $inCart of them in the cart',
  ({ order, isAnonymous, items, inCart }) => {
    // The `&&` hands null on as it is, since `asRecord` accepts only an object of fields.
    const model = new VyrOrder(order && asRecord(order));
    expect(model.isAnonymous()).toBe(isAnonymous);
    expect([model.getItemCount(), model.getItemCountForCart()]).toEqual([items, inCart]);
    // The two checks are independent: the order of articles and entries is not empty, but its cart
    // is.
    expect([model.isEmpty(), model.isItemsForCartEmpty()]).toEqual([items === 0, inCart === 0]);
  },
);

/**
 * The towel's product id 5 comes second, so looking only at the first product would fail.
 * `isValid` is left out, which makes this card unacceptable once valid cards are required.
 */
const unitCardForTowels: Partial<CustomerValueCard> = {
  type: 'UNIT',
  unitsLeft: 3,
  validForProducts: [{ id: 9 }, { id: 5 }],
};

// The rows vary the type, the units, the products and the validity separately. Zero units block a
// payment unless `allowNegativeUnits` is set, and a missing `isValid` matters only if
// `requireValid` is true.
it.each<{ valueCard: string; fields: Partial<CustomerValueCard>; requireValid?: boolean; canPay: boolean }>([
  { valueCard: 'a value card with units left', fields: unitCardForTowels, canPay: true },
  { valueCard: 'a used-up value card', fields: { ...unitCardForTowels, unitsLeft: 0 }, canPay: false },
  {
    valueCard: 'an unlimited value card without units',
    fields: { ...unitCardForTowels, unitsLeft: 0, allowNegativeUnits: true },
    canPay: true,
  },
  {
    valueCard: 'a value card for other products',
    fields: { ...unitCardForTowels, validForProducts: [{ id: 7 }] },
    canPay: false,
  },
  {
    valueCard: 'a value card with an amount of money',
    fields: { ...unitCardForTowels, type: 'AMOUNT' },
    canPay: false,
  },
  {
    valueCard: 'an invalid value card if only valid ones are accepted',
    fields: unitCardForTowels,
    requireValid: true,
    canPay: false,
  },
  {
    valueCard: 'a valid value card if only valid ones are accepted',
    fields: { ...unitCardForTowels, isValid: true },
    requireValid: true,
    canPay: true,
  },
])('a towel can be paid for with one unit of $valueCard: $canPay', ({ fields, requireValid, canPay }) => {
  // The first card has no fields and must be passed over without an error. The other two are equal
  // in content, which shows that the search returns the first match.
  const cards = [createValueCard({}), createValueCard(fields), createValueCard(fields)];
  const found = VyrValueCard.findOneWhereCanPayForProductUsingAUnit(cards, 5, requireValid);
  // `toBe` compares identity, so returning the equal card at index 2 would fail. Without a match,
  // the result must be null and not undefined.
  expect(found).toBe(canPay ? cards[1] : null);
});

// An amount card is accepted even for an order without item lists. A unit card needs an article
// whose product it covers; an entry with the same product is not enough, and a missing product
// list covers nothing.
it.each<{ valueCard: string; fields: Partial<CustomerValueCard>; order: Partial<Order>; canPay: boolean }>([
  { valueCard: 'a value card with an amount of money', fields: { type: 'AMOUNT' }, order: {}, canPay: true },
  {
    valueCard: 'a value card that covers an article in the order',
    fields: unitCardForTowels,
    order: { articleItems: [towel] },
    canPay: true,
  },
  {
    valueCard: 'a value card that covers only an entry in the order',
    fields: unitCardForTowels,
    order: { entryItems: [towel] },
    canPay: false,
  },
  {
    valueCard: 'a value card that covers no products',
    fields: { type: 'UNIT' },
    order: { articleItems: [towel] },
    canPay: false,
  },
])('an order can be paid for with $valueCard: $canPay', ({ fields, order, canPay }) => {
  expect(createValueCard(fields).canPayForOrderByValueCard(asRecord(order))).toBe(canPay);
});

// Zero units are still shown, so a plain truthiness check in the model would break the first row.
it.each([
  { unitsLeft: 0, isShown: true },
  { unitsLeft: -2, isShown: false },
  { unitsLeft: undefined, isShown: false },
])('shows the units left on a value card unless they are negative or unknown: $unitsLeft', ({ unitsLeft, isShown }) => {
  expect(createValueCard({ unitsLeft }).isUnitsLeftNotEmpty()).toBe(isShown);
});

const paidClass: Partial<GroupActivityBooking> = {
  type: 'groupActivityBooking',
  groupActivityBooking: { id: 8 },
  isDebited: true,
  price,
};
/**
 * The class booking with the id 8, the debit and the price are all kept, so the type must decide:
 * the id has to be 9, and nothing is refunded.
 */
const waitingListPlace: Partial<GroupActivityBooking> = {
  ...paidClass,
  type: 'waitingListBooking',
  waitingListBooking: { id: 9, waitingListPosition: 1 },
};

// A refund needs a debited booking of a class with an amount above 0. The record without fields
// falls back to the id 0.
it.each([
  { cancelled: 'a paid class', booking: paidClass, id: 8, refund: '500 SEK' },
  { cancelled: 'a free class', booking: { ...paidClass, price: { ...price, amount: 0 } }, id: 8, refund: '' },
  { cancelled: 'an unpaid class', booking: { ...paidClass, isDebited: false }, id: 8, refund: '' },
  { cancelled: 'a place on the waiting list', booking: waitingListPlace, id: 9, refund: '' },
  { cancelled: 'a record without fields', booking: {}, id: 0, refund: '' },
])('offers the refund "$refund" when the member cancels $cancelled', ({ booking, id, refund }) => {
  const model = new VyrGroupActivityBooking(asRecord(booking));
  expect(model.getId()).toBe(id);
  expect(model.canRefund()).toBe(refund !== '');
  // The formatter is passed in, which keeps this check independent of how the app displays money.
  expect(model.getFormattedRefundablePrice(({ amount, currency }) => `${amount} ${currency}`)).toBe(refund);
});

it.each([
  {
    feature: 'requires a payment and has a price, even if it is 0',
    product: { participantsMustPay: true, price: { ...price, amount: 0 } },
    shouldPay: true,
  },
  { feature: 'requires a payment, but has no price', product: { participantsMustPay: true }, shouldPay: false },
  { feature: 'has a price, but requires no payment', product: { price }, shouldPay: false },
])('shouldPay returns $shouldPay for a class product that $feature', ({ product, shouldPay }) => {
  expect(new VyrGroupActivityProduct(asRecord<GroupActivityProduct>(product)).shouldPay()).toBe(shouldPay);
});

/**
 * Serves as the company too, because the level depends on which fields are set and not on their
 * contents.
 */
const facility = { id: 5, name: 'Harbour' };

// A company takes precedence over a facility. The second row leaves `company` out while the first
// has null, and both must mean that there is none.
it.each<{ level: string; fields: string; category: Partial<WebCategory> }>([
  { level: 'global', fields: 'neither a company nor a facility', category: { businessUnit: null, company: null } },
  { level: 'facility', fields: 'only a facility', category: { businessUnit: facility } },
  { level: 'company', fields: 'a company and a facility', category: { businessUnit: facility, company: facility } },
])('a category with $fields has the level "$level"', ({ level, category }) => {
  const model = new VyrWebCategory(asRecord(category));
  const levels = { global: model.isGlobalLevel(), company: model.isCompanyLevel(), facility: model.isFacilityLevel() };
  // The computed key replaces one of the three false values, so exactly one level may apply.
  expect(levels).toEqual({ global: false, company: false, facility: false, [level]: true });
});

it('finds the value card among the payments on a receipt', () => {
  // The value card with the id 0 must not make this a value card payment.
  const byCard = { id: 1, paymentMethod: 'CARD', amount: price, valueCard: { id: 0 } };
  const byValueCard = { id: 2, paymentMethod: 'VALUE_CARD', amount: price, valueCard: { id: 42 } };
  const paidBy = (...payments: ReceiptData['payments']) =>
    new VyrReceipt(asRecord<ReceiptData>({ payments })).getFirstValueCardPayment()?.getValueCardId();
  // A receipt without such a payment yields null, as the last entry shows; the `?.` in `paidBy`
  // turns that null into undefined in the second.
  expect([paidBy(byCard, byValueCard), paidBy(byCard), new VyrReceipt().getFirstValueCardPayment()]).toEqual([
    42,
    undefined,
    null,
  ]);
});

// The factories return a new object of equal content at each call. The parameter type `never` lets
// hooks for different records share one table.
it.each<[string, (record: never) => unknown, () => object]>([
  ['useMemoizedOrder', useMemoizedOrder, () => ({})],
  ['useMemoizedReceipt', useMemoizedReceipt, () => ({})],
  ['useMemoizedCustomer', useMemoizedCustomer, () => ({})],
  ['useMemoizedGroupActivityProduct', useMemoizedGroupActivityProduct, () => ({})],
  ['useMemoizedValueCardList', useMemoizedValueCardList, () => [{}]],
  ['useMemoizedWebCategories', useMemoizedWebCategories, () => [{}]],
])('%s returns the same model as long as the record stays the same', (_, useMemoized, createRecord) => {
  const record = createRecord();
  const { result, rerender } = renderHook((given) => useMemoized(given as never), { initialProps: record });
  const first = result.current;
  rerender(record);
  expect(result.current).toBe(first);
  // An equal but new record must give a new model, so the hooks have to compare records by
  // identity, not by content.
  rerender(createRecord());
  expect(result.current).not.toBe(first);
});
