/*
 * Tests orders from the first item to payment with coupons and value cards. A new token for Anna
 * is fetched before each test, and the helpers use it to create orders and add items. Stored
 * records are read through the control API, which shows whether places are really reserved and
 * released. The nested group starts with a filled order, whose total of 24000 is the basis for the
 * amounts in its tests.
 */
import { setUpTestClub } from '../testClub';

const { callApi, callControlApi, logIn } = setUpTestClub();

/**
 * The helpers read this variable when they are called, so they can only be used once `beforeEach`
 * has run.
 */
let token: string;
beforeEach(async () => {
  token = await logIn('anna');
});

const createOrder = async (businessUnit = 1): Promise<number> => {
  const { body } = await callApi('POST', '/orders', { token, body: { businessUnit, customer: 1001, customerType: 1 } });
  return body.id;
};
/**
 * `item` is the rest of the address and may include a query: a class is named there, while other
 * items are described in the body.
 */
const addItem = (order: number, item: string, body?: unknown) =>
  callApi('POST', `/orders/${order}/items/${item}`, { token, body });
const getRecord = async (path: string) => (await callControlApi('GET', `/records/${path}`)).body;

/**
 * Kim has neither a personal number nor a birth date, which is enough for some events but not for
 * others. The child is 13 when the tests start.
 */
const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };
const child = { ...kim, id: 2, birthDate: '2012-01-01' };
/** 12:00 in the clubs' time zone, three days after the start of the test. */
const noon = '2025-03-08T11:00:00.000Z';

it.each([
  {
    classOrEvent: 'a class',
    item: 'groupactivities?groupActivityItem=10303',
    list: 'groupActivityItems',
    record: 'classes/10303',
  },
  {
    classOrEvent: 'an event',
    item: 'events',
    body: { event: 501, participants: [kim] },
    list: 'eventItems',
    record: 'events/501',
  },
])('reserves a place in $classOrEvent until it is removed from the order', async ({ item, body, list, record }) => {
  const order = await createOrder();
  // The counts are read before the item is added, as a baseline for both the reservation and its
  // release.
  const { slots } = await getRecord(record);
  const { body: filled } = await addItem(order, item, body);
  expect((await getRecord(record)).slots.leftToBook).toBe(slots.leftToBook - 1);
  const [{ id, price }] = filled[list];
  expect(filled.leftToPay).toEqual(price);
  // The address says `any` instead of the kind of item, and the item is still removed, so its id
  // is what counts.
  const { body: emptiedOrder } = await callApi('DELETE', `/orders/${order}/items/any/${id}`, { token });
  expect(emptiedOrder).toMatchObject({ [list]: [], leftToPay: { amount: 0 } });
  expect((await getRecord(record)).slots).toEqual(slots);
});

it('does not add a service to an order if all places at that time have been ordered or booked', async () => {
  const order = await createOrder();
  const badminton = (quantity: number, resource?: number) =>
    addItem(order, 'services', { serviceProduct: 303, start: noon, quantity, resource });
  // Three places use up resource 822, so asking for one more there fails. Two places elsewhere are
  // still free, and after them nothing is left at that time: 3 + 2 = 5 places. Removing the first
  // item then frees 822 again.
  const { body } = await badminton(3, 822);
  expect((await badminton(1, 822)).body.errorCode).toBe('SELECTED_RESOURCE_NOT_ALLOCATED');
  expect((await badminton(2)).status).toBe(200);
  expect((await badminton(1)).body.errorCode).toBe('NO_FREE_RESOURCES_AVAILABLE');
  await callApi('DELETE', `/orders/${order}/items/services/${body.serviceItems[0].id}`, { token });
  expect((await badminton(1, 822)).status).toBe(200);
  const massage = { serviceProduct: 302, start: '2025-03-08T14:00:00.000Z' }; // Anna has booked it
  expect((await addItem(order, 'services', massage)).body.errorCode).toBe('NO_FREE_RESOURCES_AVAILABLE');
});

// The closed facility is asked for 21:00 UTC, which is 22:00 in the clubs' time zone. Kim is
// rejected for event 502 because of the blank birth date, and for event 504 because she is not
// invited.
it.each([
  {
    rejectedItem: 'a class that the member has already booked',
    item: 'groupactivities?groupActivityItem=10105',
    errorCode: 'ALREADY_BOOKED',
  },
  {
    rejectedItem: 'a full class',
    item: 'groupactivities?groupActivityItem=10306',
    errorCode: 'NO_FREE_SLOTS_AVAILABLE',
  },
  {
    rejectedItem: 'a cancelled class',
    item: 'groupactivities?groupActivityItem=10305',
    errorCode: 'CANNOT_BOOK_CANCELLED_ACTIVITY',
  },
  {
    rejectedItem: 'a class that has already started',
    item: 'groupactivities?groupActivityItem=10001',
    errorCode: 'TOO_LATE_TO_BOOK',
  },
  {
    rejectedItem: 'a class that cannot be booked yet',
    item: 'groupactivities?groupActivityItem=11401',
    errorCode: 'TOO_EARLY_TO_BOOK',
  },
  {
    rejectedItem: 'a service at a time when the facility is closed',
    item: 'services',
    body: { serviceProduct: 304, start: '2025-03-08T21:00:00Z' },
    errorCode: 'NO_FREE_RESOURCES_AVAILABLE',
  },
  {
    rejectedItem: 'a full event',
    item: 'events',
    body: { event: 503, participants: [kim] },
    errorCode: 'BOOK_EVENT_INSUFFICIENT_SLOTS',
  },
  {
    rejectedItem: 'a participant without the required birth date',
    item: 'events',
    body: { event: 502, participants: [kim] },
    errorCode: 'PLEASE_ADD_ALL_PARTICIPANTS_DETAILS',
  },
  {
    rejectedItem: 'an uninvited participant before the booking period',
    item: 'events',
    body: { event: 504, participants: [kim] },
    errorCode: 'PARTICIPANT_NOT_IN_EVENTOFFER',
  },
  {
    rejectedItem: 'a subscription for new members',
    item: 'subscriptions',
    body: { subscriptionProduct: 704 },
    errorCode: 'CUSTOMER_TYPE_NOT_APPLICABLE',
  },
  {
    rejectedItem: 'a subscription for students',
    item: 'subscriptions',
    body: { subscriptionProduct: 708 },
    errorCode: 'CUSTOMER_TYPE_NOT_APPLICABLE',
  },
  {
    rejectedItem: 'an entry ticket, which the demo club does not sell',
    item: 'entries',
    body: { entryProduct: 1 },
    errorCode: 'INCORRECT_PRODUCT_TYPE',
  },
  {
    rejectedItem: 'a gift card without an amount',
    item: 'valuecards',
    body: { valueCardProduct: 602 },
    errorCode: 'INVALID_INPUT',
  },
  {
    rejectedItem: 'a negative number of socks',
    item: 'articles',
    body: { articleProduct: 725, quantity: -1 },
    errorCode: 'INVALID_INPUT',
  },
])('an order rejects $rejectedItem', async ({ item, body, errorCode }) => {
  const order = await createOrder();
  expect((await addItem(order, item, body)).body.errorCode).toBe(errorCode);
  // A rejected item must leave nothing behind, so the new order still costs nothing.
  expect((await callApi('GET', `/orders/${order}`, { token })).body.leftToPay.amount).toBe(0);
});

it("before an event's booking period, members can order places for invited people, but guests cannot", async () => {
  // Alma differs from Kim only in her name, yet Kim is rejected for the same event above, so the
  // invitation is matched by name.
  const alma = { ...kim, firstName: 'Alma', lastName: 'Applegate' };
  const weekend = { event: 504, participants: [alma] };
  expect((await addItem(await createOrder(), 'events', weekend)).body.leftToPay.amount).toBe(180000);
  // This order is created without a token or a customer. Its error is about the booking period,
  // not about the invitation, although Alma is the participant again.
  const { body: guestOrder } = await callApi('POST', '/orders', { body: { businessUnit: 1 } });
  const { body } = await callApi('POST', `/orders/${guestOrder.id}/items/events`, { body: weekend });
  expect(body.errorCode).toBe('BOOK_EVENT_NOT_IN_BOOKING_PERIOD');
});

it('changes the participants of an event in an order', async () => {
  const order = await createOrder();
  const { body: filled } = await addItem(order, 'events', { event: 501, participants: [kim] });
  // The change sends the full list of participants, with Kim now linked to member 1001, and not
  // just the added child.
  const participants = [{ ...kim, customer: 1001 }, child];
  const changes = { participants, acceptedRegistrationTerms: null, haveParentalConsent: false };
  const address = `/orders/${order}/items/events/${filled.eventItems[0].id}`;
  expect((await callApi('PUT', address, { token, body: changes })).body.leftToPay.amount).toBe(30000);
  expect((await getRecord('events/501')).slots.leftToBook).toBe(28);
});

it("returns whether an event's participants must accept the registration terms or need parental consent", async () => {
  const order = await createOrder();
  const getTerms = async (people: unknown[]) =>
    (await addItem(order, 'events/participants', { minimumAge: null, participants: people })).body;
  const member = { ...kim, customer: 1001 };
  // The child has no customer number and is young, so both answers are true. Kim as member 1001
  // needs neither, even with a blank birth date.
  expect(await getTerms([member, child])).toEqual({ needAcceptRegistrationTerms: true, needParentalConsent: true });
  expect(await getTerms([member])).toEqual({
    needAcceptRegistrationTerms: false,
    needParentalConsent: false,
  });
  // Without a birth date, the age is taken from the personal number, which here begins with the
  // same date as the child's.
  expect((await getTerms([{ ...kim, birthDate: null, ssn: '20120101-1235' }])).needParentalConsent).toBe(true);
});

it('adds and removes a subscription together with its mandatory additions', async () => {
  const order = await createOrder();
  const { body } = await addItem(order, 'subscriptions', { subscriptionProduct: 701, birthDate: '' });
  const namesIn = (items: { product: { name: string } }[]) => items.map(({ product }) => product.name);
  // One request for product 701 puts four items into the order: two subscriptions and two
  // articles.
  expect(namesIn(body.subscriptionItems)).toEqual(['Every Day', 'App Access']);
  expect(namesIn(body.articleItems)).toEqual(['Member Card', 'Welcome Drink']);
  // One month of 29900 plus 5000 is due now, which makes 34900. The total counts twelve months:
  // 358800 + 5000 = 363800.
  expect(body).toMatchObject({ leftToPay: { amount: 34900 }, totalCost: { amount: 12 * 29900 + 5000 } });
  // The binding time ends one year after the start. The first payment covers one month, up to the
  // day before 5 April.
  expect(body.subscriptionItems[0]).toMatchObject({
    boundUntil: '2026-03-05',
    initialPaymentPeriod: { start: '2025-03-05', end: '2025-04-04' },
    payRecurring: { price: { amount: 29900 }, interval: { unit: 'MONTH', numberOf: 1 } },
  });
  const removeItem = async (id: number) =>
    (await callApi('DELETE', `/orders/${order}/items/articles/${id}`, { token })).body;
  // A mandatory addition cannot be removed by itself: the order comes back unchanged. Removing the
  // main subscription takes its additions along, even though the address says `articles`.
  expect(await removeItem(body.articleItems[0].id)).toEqual(body);
  const emptied = await removeItem(body.subscriptionItems[0].id);
  expect(emptied).toMatchObject({ subscriptionItems: [], articleItems: [], leftToPay: { amount: 0 } });
  // The app also deletes the addition, which is already gone.
  expect(await removeItem(body.subscriptionItems[1].id)).toEqual(emptied);
});

describe('an order', () => {
  // The outer `beforeEach` runs first, so the token is ready when this order is created. The
  // helpers read `order` when called, which lets a test replace it with another one.
  let order: number;
  beforeEach(async () => {
    order = await createOrder();
    await addItem(order, 'groupactivities?groupActivityItem=10303');
    // The class costs 10000 and two pairs of socks cost 2 × 7000, which makes 24000.
    await addItem(order, 'articles', { articleProduct: 725, quantity: 2 });
  });
  const reserve = (valueCardNumber: string) =>
    callApi('POST', `/orders/${order}/valuecardreservations`, { token, body: { valueCardNumber } });
  const redeem = (couponName: string) => callApi('POST', `/orders/${order}/coupons`, { token, body: { couponName } });
  // The item's id is not kept from the setup, so it is looked up in the order first.
  const removeClass = async () => {
    const { body } = await callApi('GET', `/orders/${order}`, { token });
    await callApi('DELETE', `/orders/${order}/items/groupactivities/${body.groupActivityItems[0].id}`, { token });
  };
  const getUsedAmounts = async () => {
    const { body } = await callApi('GET', `/orders/${order}/valuecardreservations`, { token });
    return body.map(({ amountUsed }: { amountUsed: { amount: number } }) => amountUsed.amount);
  };

  it.each([
    { coupon: '', field: { field: 'couponName', errorCode: 'FIELD_MANDATORY' } },
    { coupon: 'OTTER11', field: { field: 'couponName', errorCode: 'ID_NOT_FOUND' } },
  ])('returns a field error for the invalid coupon "$coupon"', async ({ coupon, field }) => {
    expect((await redeem(coupon)).body.fieldErrors).toEqual([field]);
  });

  it('uses only the latest coupon', async () => {
    // A tenth of 24000 is 2400, which leaves 21600.
    expect((await redeem('OTTER10')).body).toMatchObject({
      couponDiscount: { amount: 2400 },
      leftToPay: { amount: 21600 },
    });
    // The second coupon takes 1000 off the full 24000 and leaves 23000. If the first one still
    // counted, only 20600 would be left.
    expect((await redeem('YOGA')).body).toMatchObject({
      couponDiscount: { amount: 1000 },
      leftToPay: { amount: 23000 },
    });
  });

  it.each([
    {
      problem: 'it is not valid yet',
      coupon: 'SOON',
      // Nothing has to be prepared here, but the function must exist because the test calls it in
      // every case.
      prepare: async () => {},
      error: { errorCode: 'COUPON_INVALID_TIME', startDate: '2025-04-01', endDate: '2026-03-05' },
    },
    {
      problem: 'a value card has already been reserved',
      coupon: 'OTTER10',
      prepare: () => reserve('40010001'),
      error: { errorCode: 'COUPON_AFTER_VALUE_CARD_RESERVATION' },
    },
    {
      problem: 'it is only valid for a class that has been removed',
      coupon: 'YOGA',
      prepare: removeClass,
      error: { errorCode: 'COUPON_NOT_APPLICABLE' },
    },
  ])('rejects a coupon if $problem', async ({ coupon, prepare, error }) => {
    await prepare();
    expect((await redeem(coupon)).body).toEqual(error);
  });

  it('releases a value card when the class that it pays for is removed', async () => {
    await reserve('40010001');
    // The card pays exactly the price of the class, so nothing is left for it to pay once the
    // class is gone.
    expect(await getUsedAmounts()).toEqual([10000]);
    await removeClass();
    expect(await getUsedAmounts()).toEqual([]);
  });

  it("can be paid with a value card's units for the class, and with money from other cards for the rest", async () => {
    // The card with units covers the class with 10000 of the 24000. The next card pays 10000 and
    // the third the remaining 4000.
    expect((await reserve('40010001')).body).toMatchObject({ valueCard: { id: 1 }, amountUsed: { amount: 10000 } });
    await reserve('40019999'); // a card without an owner: anybody who knows its number can use it
    expect((await reserve('40010003')).body.amountUsed.amount).toBe(4000);
    expect((await reserve('40010003')).body.errorCode).toBe('VALUE_CARD_ALREADY_RESERVED');
    const { body } = await callApi('GET', `/orders/${order}`, { token });
    // Reserving cards does not lower `leftToPay`; it still shows the full price of the order.
    expect(body.leftToPay.amount).toBe(24000);
    await callApi('PUT', `/orders/${order}/items/articles/${body.articleItems[0].id}`, {
      token,
      body: { quantity: 3 },
    });
    // A third pair of socks raises the total to 31000. The first two cards stay at 10000, and the
    // last one grows from 4000 to 11000 to cover the difference.
    expect(await getUsedAmounts()).toEqual([10000, 10000, 11000]);
  });

  it.each([
    { card: 'an empty card', number: '40010004', errorCode: 'VALUE_CARD_EMPTY' },
    { card: 'an expired card', number: '40010006', errorCode: 'VALUE_CARD_EXPIRED' },
    { card: 'an unknown card number', number: '1', errorCode: 'INVALID_INPUT' },
    {
      card: 'a card with units after a card with money',
      first: '40019999',
      number: '40010001',
      errorCode: 'VALUE_CARD_AFTER_GIFTCARD',
    },
    {
      card: 'a second card with units for the same class',
      first: '40010001',
      number: '40010002',
      errorCode: 'VALUE_CARD_NOT_APPLICABLE',
    },
  ])('cannot be paid with $card', async ({ first, number, errorCode }) => {
    // Two of the cases depend on a card reserved earlier: units must come before money, and a
    // class that is already covered cannot take units from a second card.
    if (first) await reserve(first);
    expect((await reserve(number)).body.errorCode).toBe(errorCode);
  });

  it('cannot be paid with a value card in another currency', async () => {
    // The order from the setup is replaced by one in facility 5, whose currency differs from the
    // card's. It needs an article so that there is something to pay.
    order = await createOrder(5);
    await addItem(order, 'articles', { articleProduct: 725 });
    expect((await reserve('40010003')).body.errorCode).toBe('VALUE_CARD_WRONG_CURRENCY');
  });
});

it("lets everybody use a guest's order until a member takes it over", async () => {
  const { body: order } = await callApi('POST', '/orders', { body: { businessUnit: 1, customerType: 2 } });
  const address = `/orders/${order.id}`;
  // Anna's order above, with customer type 1, rejects this subscription. The guest's order has
  // type 2 and accepts it.
  const student = { subscriptionProduct: 708 };
  expect((await callApi('POST', `${address}/items/subscriptions`, { body: student })).status).toBe(200);
  // Taking over the order requires a login. Once it belongs to Anna, a request without a token
  // gets 401 even for reading.
  expect((await callApi('PUT', address, { body: { customer: 1001 } })).status).toBe(401);
  expect((await callApi('PUT', address, { token, body: { customer: 1001 } })).body.customer).toEqual({ id: 1001 });
  expect((await callApi('GET', address)).status).toBe(401);
  const other = await logIn('bo');
  // Bo is logged in, so he gets 403 instead of 401: his token is valid, but the order already
  // belongs to another member.
  expect((await callApi('PUT', address, { token: other, body: { customer: 1002 } })).status).toBe(403);
  // The order that Anna took over is now the last one in her own list.
  expect((await callApi('GET', '/orders?customer=1001', { token })).body.at(-1).id).toBe(order.id);
});
