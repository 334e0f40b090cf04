/*
 * Tests the product routes through the API of a test club: first which product ids the lists
 * return, then the prices. The expected ids and amounts come from the records of that club, so a
 * change to those records can require a change here. Except for the test that logs in a member,
 * requests are sent without a token.
 */
import { setUpTestClub } from '../testClub';

const { callApi, logIn } = setUpTestClub();

/**
 * Keeps the ids in the order of the response. The tests compare them with `toEqual`, so the order
 * of the products matters too.
 */
const getIds = async (path: string, token?: string) =>
  (await callApi('GET', `/products/${path}`, { token })).body.map(({ id }: { id: number }) => id);

it.each([
  { path: 'groupactivities', ids: [201, 202, 203, 204, 205, 206] },
  { path: 'groupactivities?businessUnit=5', ids: [201, 203] },
  { path: 'groupactivities?businessUnit=1&webCategory=4', ids: [203] },
  { path: 'services?businessUnit=2&customer=1001', ids: [301, 303, 304, 305, 306] },
  { path: 'events?businessUnit=4', ids: [406] },
  { path: 'valuecards?businessUnit=8&webCategory=10', ids: [601, 602, 603] },
  { path: 'subscriptions?businessUnit=5&customerType=1', ids: [702, 703, 704, 705, 707] },
  { path: 'subscriptions?businessUnit=5&customerType=2', ids: [702, 703, 704, 705, 707, 708] },
  { path: 'subscriptions?webCategory=9', ids: [702, 704] },
  // Without filters, the list includes subscriptions that are only sold as additions: the app needs their descriptions.
  { path: 'subscriptions', ids: [701, 702, 703, 704, 705, 706, 707, 708, 711, 712] },
])('returns only the products that match the filters in $path', async ({ path, ids }) => {
  expect(await getIds(path)).toEqual(ids);
});

it('offers a member only subscriptions for their customer type, and none reserved for new members', async () => {
  const token = await logIn('anna');
  // Asks for customer type 2 on purpose: the route prefers the customer type of the logged-in
  // member to the one in the query.
  const path = 'subscriptions?businessUnit=1&customer=1001&customerType=2';
  expect(await getIds(path, token)).toEqual([701, 702, 703, 707]);
});

const price = (amount: number, currency: string) => ({ price: { amount, currency } });

// The currency follows the facility, but the amount isn't converted: activity 203 costs 10000 in
// SEK without a facility and 10000 in DKK at facility 5. Where a quantity is given, the total is
// expected, such as 36000 for three places at 12000.
it.each([
  { path: 'groupactivities/203', response: price(10000, 'SEK') },
  { path: 'groupactivities/203?businessUnit=5', response: price(10000, 'DKK') },
  { path: 'valuecards/601?businessUnit=8', response: price(90000, 'EUR') },
  { path: 'subscriptions?businessUnit=7&customerType=2', response: [{ priceWithInterval: price(99000, 'NOK') }] },
  {
    path: 'subscriptions/701/additions?businessUnit=1',
    response: [{ addition: { name: 'Towel Service', priceWithInterval: price(4000, 'SEK') } }],
  },
  {
    path: 'services/303/prices?businessUnit=1&start=2025-03-08T11:00:00Z&customer=1001&resources=822&quantity=3',
    response: [{ incVat: { amount: 36000, currency: 'SEK' } }],
  },
  { path: 'events/402/prices?event=502&businessUnit=1&quantity=2', response: { amount: 180000, currency: 'SEK' } },
])("returns the price in the facility's currency for $path", async ({ path, response }) => {
  const { body } = await callApi('GET', `/products/${path}`);
  // Of a list, only the first entry is compared, so a case doesn't have to describe the rest.
  // `toMatchObject` also ignores fields that the case doesn't mention.
  expect(Array.isArray(body) ? body.slice(0, 1) : body).toMatchObject(response);
});

it('returns no price for a gift card whose buyer chooses the amount', async () => {
  // The price has to be null, not absent: `toBeNull` would fail for undefined.
  expect((await callApi('GET', '/products/valuecards/602?businessUnit=8')).body.price).toBeNull();
});
