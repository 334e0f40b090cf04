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

/** The server may leave any field out, whatever the record's type says. */
const answered = <Data>(fields: Partial<Data>) => fields as Data;

const price = { amount: 500, currency: 'SEK' };
const towel = { id: 1, product: { id: 5, name: 'Towel' }, quantity: 1, price };
const card = (fields: Partial<CustomerValueCard>) => new VyrValueCard(answered(fields));

it.each<{ order: Partial<Order> | null; isAnonymous: boolean; items: number; inCart: number }>([
  { order: null, isAnonymous: true, items: 0, inCart: 0 },
  { order: { customer: { id: 0 } }, isAnonymous: true, items: 0, inCart: 0 },
  {
    order: { customer: { id: 42 }, articleItems: [towel, towel], entryItems: [towel] },
    isAnonymous: false,
    items: 3,
    inCart: 0,
  },
  { order: { valueCardItems: [{ ...towel, validUntil: '2025-12-31' }] }, isAnonymous: true, items: 1, inCart: 1 },
])('counts $items items, $inCart of them in the cart, in $order', ({ order, isAnonymous, items, inCart }) => {
  const model = new VyrOrder(order && answered(order));
  expect(model.isAnonymous()).toBe(isAnonymous);
  expect([model.getItemCount(), model.getItemCountForCart()]).toEqual([items, inCart]);
  expect([model.isEmpty(), model.isItemsForCartEmpty()]).toEqual([items === 0, inCart === 0]);
});

const forTowels: Partial<CustomerValueCard> = { type: 'UNIT', unitsLeft: 3, validForProducts: [{ id: 9 }, { id: 5 }] };

it.each<{ what: string; fields: Partial<CustomerValueCard>; requireValid?: boolean; pays: boolean }>([
  { what: 'a card with units left', fields: forTowels, pays: true },
  { what: 'a used-up card', fields: { ...forTowels, unitsLeft: 0 }, pays: false },
  { what: 'an unlimited card', fields: { ...forTowels, unitsLeft: 0, allowNegativeUnits: true }, pays: true },
  { what: 'a card for something else', fields: { ...forTowels, validForProducts: [{ id: 7 }] }, pays: false },
  { what: 'a card of money', fields: { ...forTowels, type: 'AMOUNT' }, pays: false },
  { what: 'an invalid card where that matters', fields: forTowels, requireValid: true, pays: false },
  { what: 'a valid card where that matters', fields: { ...forTowels, isValid: true }, requireValid: true, pays: true },
])('$what pays for a towel with a unit: $pays', ({ fields, requireValid, pays }) => {
  const cards = [card({}), card(fields), card(fields)];
  const found = VyrValueCard.findOneWhereCanPayForProductUsingAUnit(cards, 5, requireValid);
  expect(found).toBe(pays ? cards[1] : null);
});

it.each<{ fields: Partial<CustomerValueCard>; order: Partial<Order>; pays: boolean }>([
  { fields: { type: 'AMOUNT' }, order: {}, pays: true },
  { fields: forTowels, order: { articleItems: [towel] }, pays: true },
  { fields: forTowels, order: { entryItems: [towel] }, pays: false },
  { fields: { type: 'UNIT' }, order: { articleItems: [towel] }, pays: false },
])('$fields pays for the order $order: $pays', ({ fields, order, pays }) => {
  expect(card(fields).canPayForOrderByValueCard(answered(order))).toBe(pays);
});

it.each([
  { unitsLeft: 0, isShown: true },
  { unitsLeft: -2, isShown: false },
  { unitsLeft: undefined, isShown: false },
])('shows a balance of $unitsLeft units: $isShown', ({ unitsLeft, isShown }) => {
  expect(card({ unitsLeft }).isUnitsLeftNotEmpty()).toBe(isShown);
});

const paidClass: Partial<GroupActivityBooking> = {
  type: 'groupActivityBooking',
  groupActivityBooking: { id: 8 },
  isDebited: true,
  price,
};
const placeInLine: Partial<GroupActivityBooking> = {
  ...paidClass,
  type: 'waitingListBooking',
  waitingListBooking: { id: 9, waitingListPosition: 1 },
};

it.each([
  { what: 'a paid class', booking: paidClass, id: 8, refund: '500 SEK' },
  { what: 'a class that cost nothing', booking: { ...paidClass, price: { ...price, amount: 0 } }, id: 8, refund: '' },
  { what: 'a class not paid yet', booking: { ...paidClass, isDebited: false }, id: 8, refund: '' },
  { what: 'a place on the waiting list', booking: placeInLine, id: 9, refund: '' },
  { what: 'nothing', booking: {}, id: 0, refund: '' },
])('cancelling $what refunds "$refund"', ({ booking, id, refund }) => {
  const model = new VyrGroupActivityBooking(answered(booking));
  expect(model.getId()).toBe(id);
  expect(model.canRefund()).toBe(refund !== '');
  expect(model.getFormattedRefundablePrice(({ amount, currency }) => `${amount} ${currency}`)).toBe(refund);
});

it.each([
  { product: { participantsMustPay: true, price: { ...price, amount: 0 } }, shouldPay: true },
  { product: { participantsMustPay: true }, shouldPay: false },
  { product: { price }, shouldPay: false },
])('$product must be paid: $shouldPay', ({ product, shouldPay }) => {
  expect(new VyrGroupActivityProduct(answered<GroupActivityProduct>(product)).shouldPay()).toBe(shouldPay);
});

const facility = { id: 5, name: 'Harbour' };

it.each<{ category: Partial<WebCategory>; levels: [isGlobal: boolean, isCompany: boolean, isFacility: boolean] }>([
  { category: { businessUnit: null, company: null }, levels: [true, false, false] },
  { category: { businessUnit: facility }, levels: [false, false, true] },
  { category: { businessUnit: facility, company: facility }, levels: [false, true, false] },
])('$category stands at the levels $levels', ({ category, levels }) => {
  const model = new VyrWebCategory(answered(category));
  expect([model.isGlobalLevel(), model.isCompanyLevel(), model.isFacilityLevel()]).toEqual(levels);
});

it('finds the value card that paid a receipt', () => {
  const byCard = { id: 1, paymentMethod: 'CARD', amount: price, valueCard: { id: 0 } };
  const byValueCard = { id: 2, paymentMethod: 'VALUE_CARD', amount: price, valueCard: { id: 42 } };
  const paidBy = (...payments: ReceiptData['payments']) =>
    new VyrReceipt(answered<ReceiptData>({ payments })).getFirstValueCardPayment()?.getValueCardId();
  expect([paidBy(byCard, byValueCard), paidBy(byCard), new VyrReceipt().getFirstValueCardPayment()]).toEqual([
    42,
    undefined,
    null,
  ]);
});

it.each<[string, (record: never) => unknown, () => object]>([
  ['useMemoizedOrder', useMemoizedOrder, () => ({})],
  ['useMemoizedReceipt', useMemoizedReceipt, () => ({})],
  ['useMemoizedCustomer', useMemoizedCustomer, () => ({})],
  ['useMemoizedGroupActivityProduct', useMemoizedGroupActivityProduct, () => ({})],
  ['useMemoizedValueCardList', useMemoizedValueCardList, () => [{}]],
  ['useMemoizedWebCategories', useMemoizedWebCategories, () => [{}]],
])('%s keeps its answer for as long as the record is the same', (_, useMemoized, createRecord) => {
  const record = createRecord();
  const { result, rerender } = renderHook((given) => useMemoized(given as never), { initialProps: record });
  const first = result.current;
  rerender(record);
  expect(result.current).toBe(first);
  rerender(createRecord());
  expect(result.current).not.toBe(first);
});
