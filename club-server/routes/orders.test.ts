import { openTestClub } from '../testClub';

const { ask, control, logIn } = openTestClub();

let token: string;
beforeEach(async () => {
  token = await logIn('anna');
});

const openOrder = async (businessUnit = 1): Promise<number> => {
  const { body } = await ask('POST', '/orders', { token, body: { businessUnit, customer: 1001, customerType: 1 } });
  return body.id;
};
const add = (order: number, item: string, body?: unknown) =>
  ask('POST', `/orders/${order}/items/${item}`, { token, body });
const recordOf = async (path: string) => (await control('GET', `/records/${path}`)).body;

const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };
/** Twelve o'clock in the club, three days from now. */
const noon = '2025-03-08T11:00:00.000Z';

it.each([
  { item: 'groupactivities?groupActivityItem=10303', list: 'groupActivityItems', record: 'classes/10303' },
  { item: 'events', body: { event: 501, participants: [kim] }, list: 'eventItems', record: 'events/501' },
])('takes the places of $record at once and gives them back', async ({ item, body, list, record }) => {
  const order = await openOrder();
  const { slots } = await recordOf(record);
  const { body: filled } = await add(order, item, body);
  expect((await recordOf(record)).slots.leftToBook).toBe(slots.leftToBook - 1);
  const [{ id, price }] = filled[list];
  expect(filled.leftToPay).toEqual(price);
  const { body: emptied } = await ask('DELETE', `/orders/${order}/items/any/${id}`, { token });
  expect(emptied).toMatchObject({ [list]: [], leftToPay: { amount: 0 } });
  expect((await recordOf(record)).slots).toEqual(slots);
});

it('shares the places of a service time among orders and bookings', async () => {
  const order = await openOrder();
  const badminton = (quantity: number, resource?: number) =>
    add(order, 'services', { serviceProduct: 303, start: noon, quantity, resource });
  const { body } = await badminton(3, 822);
  expect((await badminton(1, 822)).body.errorCode).toBe('SELECTED_RESOURCE_NOT_ALLOCATED');
  expect((await badminton(2)).status).toBe(200);
  expect((await badminton(1)).body.errorCode).toBe('NO_FREE_RESOURCES_AVAILABLE');
  await ask('DELETE', `/orders/${order}/items/services/${body.serviceItems[0].id}`, { token });
  expect((await badminton(1, 822)).status).toBe(200);
  const massage = { serviceProduct: 302, start: '2025-03-08T14:00:00.000Z' }; // Anna has booked it
  expect((await add(order, 'services', massage)).body.errorCode).toBe('NO_FREE_RESOURCES_AVAILABLE');
});

it.each([
  { why: 'a class she has booked', item: 'groupactivities?groupActivityItem=10105', errorCode: 'ALREADY_BOOKED' },
  { why: 'a full class', item: 'groupactivities?groupActivityItem=10306', errorCode: 'NO_FREE_SLOTS_AVAILABLE' },
  {
    why: 'a cancelled class',
    item: 'groupactivities?groupActivityItem=10305',
    errorCode: 'CANNOT_BOOK_CANCELLED_ACTIVITY',
  },
  { why: 'a class that began', item: 'groupactivities?groupActivityItem=10001', errorCode: 'TOO_LATE_TO_BOOK' },
  { why: 'a class too early', item: 'groupactivities?groupActivityItem=11401', errorCode: 'TOO_EARLY_TO_BOOK' },
  {
    why: 'an hour when the club is closed',
    item: 'services',
    body: { serviceProduct: 304, start: '2025-03-08T21:00:00Z' },
    errorCode: 'NO_FREE_RESOURCES_AVAILABLE',
  },
  {
    why: 'a full event',
    item: 'events',
    body: { event: 503, participants: [kim] },
    errorCode: 'BOOK_EVENT_INSUFFICIENT_SLOTS',
  },
  {
    why: 'somebody without a birth date where it is asked for',
    item: 'events',
    body: { event: 502, participants: [kim] },
    errorCode: 'PLEASE_ADD_ALL_PARTICIPANTS_DETAILS',
  },
  {
    why: 'somebody uninvited before booking opens',
    item: 'events',
    body: { event: 504, participants: [kim] },
    errorCode: 'PARTICIPANT_NOT_IN_EVENTOFFER',
  },
  {
    why: 'a subscription for newcomers',
    item: 'subscriptions',
    body: { subscriptionProduct: 704 },
    errorCode: 'CUSTOMER_TYPE_NOT_APPLICABLE',
  },
  {
    why: 'a subscription for students',
    item: 'subscriptions',
    body: { subscriptionProduct: 708 },
    errorCode: 'CUSTOMER_TYPE_NOT_APPLICABLE',
  },
  { why: 'an entry', item: 'entries', body: { entryProduct: 1 }, errorCode: 'INCORRECT_PRODUCT_TYPE' },
  {
    why: 'a gift card without amount',
    item: 'valuecards',
    body: { valueCardProduct: 602 },
    errorCode: 'INVALID_INPUT',
  },
  {
    why: 'fewer than no socks',
    item: 'articles',
    body: { articleProduct: 725, quantity: -1 },
    errorCode: 'INVALID_INPUT',
  },
])('refuses $why', async ({ item, body, errorCode }) => {
  const order = await openOrder();
  expect((await add(order, item, body)).body.errorCode).toBe(errorCode);
  expect((await ask('GET', `/orders/${order}`, { token })).body.leftToPay.amount).toBe(0);
});

it('lets the invited come before booking opens, and nobody without an offer', async () => {
  const alma = { ...kim, firstName: 'Alma', lastName: 'Applegate' };
  const weekend = { event: 504, participants: [alma] };
  expect((await add(await openOrder(), 'events', weekend)).body.leftToPay.amount).toBe(180000);
  const { body: guestOrder } = await ask('POST', '/orders', { body: { businessUnit: 1 } });
  const { body } = await ask('POST', `/orders/${guestOrder.id}/items/events`, { body: weekend });
  expect(body.errorCode).toBe('BOOK_EVENT_NOT_IN_BOOKING_PERIOD');
});

it('changes participants, and says what has to be agreed to for them', async () => {
  const order = await openOrder();
  const { body: filled } = await add(order, 'events', { event: 501, participants: [kim] });
  const child = { ...kim, id: 2, birthDate: '2012-01-01' };
  const participants = [{ ...kim, customer: 1001 }, child];
  const changes = { participants, acceptedRegistrationTerms: null, haveParentalConsent: false };
  const address = `/orders/${order}/items/events/${filled.eventItems[0].id}`;
  expect((await ask('PUT', address, { token, body: changes })).body.leftToPay.amount).toBe(30000);
  expect((await recordOf('events/501')).slots.leftToBook).toBe(28);
  const termsFor = async (people: unknown[]) =>
    (await add(order, 'events/participants', { minimumAge: null, participants: people })).body;
  expect(await termsFor(participants)).toEqual({ needAcceptRegistrationTerms: true, needParentalConsent: true });
  expect(await termsFor([{ ...kim, customer: 1001 }])).toEqual({
    needAcceptRegistrationTerms: false,
    needParentalConsent: false,
  });
  expect((await termsFor([{ ...kim, birthDate: null, ssn: '20120101-1235' }])).needParentalConsent).toBe(true);
});

it('adds to a subscription what nobody can leave out, and takes it away with it', async () => {
  const order = await openOrder();
  const { body } = await add(order, 'subscriptions', { subscriptionProduct: 701, birthDate: '' });
  const namesIn = (items: { product: { name: string } }[]) => items.map(({ product }) => product.name);
  expect(namesIn(body.subscriptionItems)).toEqual(['Every Day', 'App Access']);
  expect(namesIn(body.articleItems)).toEqual(['Member Card', 'Welcome Drink']);
  expect(body).toMatchObject({ leftToPay: { amount: 34900 }, totalCost: { amount: 12 * 29900 + 5000 } });
  expect(body.subscriptionItems[0]).toMatchObject({
    boundUntil: '2026-03-05',
    initialPaymentPeriod: { start: '2025-03-05', end: '2025-04-04' },
    payRecurring: { price: { amount: 29900 }, interval: { unit: 'MONTH', numberOf: 1 } },
  });
  const leave = async (id: number) => (await ask('DELETE', `/orders/${order}/items/articles/${id}`, { token })).body;
  expect(await leave(body.articleItems[0].id)).toEqual(body);
  const emptied = await leave(body.subscriptionItems[0].id);
  expect(emptied).toMatchObject({ subscriptionItems: [], articleItems: [], leftToPay: { amount: 0 } });
  expect(await leave(body.subscriptionItems[1].id)).toEqual(emptied); // the app deletes it too
});

describe('discounts', () => {
  let order: number;
  beforeEach(async () => {
    order = await openOrder();
    await add(order, 'groupactivities?groupActivityItem=10303');
    await add(order, 'articles', { articleProduct: 725, quantity: 2 });
  });
  const reserve = (valueCardNumber: string) =>
    ask('POST', `/orders/${order}/valuecardreservations`, { token, body: { valueCardNumber } });
  const redeem = (couponName: string) => ask('POST', `/orders/${order}/coupons`, { token, body: { couponName } });
  const used = async () => {
    const { body } = await ask('GET', `/orders/${order}/valuecardreservations`, { token });
    return body.map(({ amountUsed }: { amountUsed: { amount: number } }) => amountUsed.amount);
  };

  it.each([
    { coupon: '', field: { field: 'couponName', errorCode: 'FIELD_MANDATORY' } },
    { coupon: 'OTTER11', field: { field: 'couponName', errorCode: 'ID_NOT_FOUND' } },
  ])('marks the field for the coupon "$coupon"', async ({ coupon, field }) => {
    expect((await redeem(coupon)).body.fieldErrors).toEqual([field]);
  });

  it('takes one coupon at a time, for what it fits, and none after a value card', async () => {
    expect((await redeem('OTTER10')).body).toMatchObject({
      couponDiscount: { amount: 2400 },
      leftToPay: { amount: 21600 },
    });
    const { body } = await redeem('YOGA');
    expect(body).toMatchObject({ couponDiscount: { amount: 1000 }, leftToPay: { amount: 23000 } });
    const soon = { errorCode: 'COUPON_INVALID_TIME', startDate: '2025-04-01', endDate: '2026-03-05' };
    expect((await redeem('SOON')).body).toEqual(soon);
    await reserve('40010001');
    expect((await redeem('OTTER10')).body.errorCode).toBe('COUPON_AFTER_VALUE_CARD_RESERVATION');
    await ask('DELETE', `/orders/${order}/items/groupactivities/${body.groupActivityItems[0].id}`, { token });
    expect(await used()).toEqual([]);
    expect((await redeem('YOGA')).body.errorCode).toBe('COUPON_NOT_APPLICABLE');
  });

  it('lets a unit pay for one class, and money for what is left', async () => {
    expect((await reserve('40010001')).body).toMatchObject({ valueCard: { id: 1 }, amountUsed: { amount: 10000 } });
    await reserve('40019999'); // nobody's, so whoever knows the number
    expect((await reserve('40010003')).body.amountUsed.amount).toBe(4000);
    expect((await reserve('40010003')).body.errorCode).toBe('VALUE_CARD_ALREADY_RESERVED');
    const { body } = await ask('GET', `/orders/${order}`, { token });
    expect(body.leftToPay.amount).toBe(24000);
    await ask('PUT', `/orders/${order}/items/articles/${body.articleItems[0].id}`, { token, body: { quantity: 3 } });
    expect(await used()).toEqual([10000, 10000, 11000]);
  });

  it.each([
    { card: 'an empty card', number: '40010004', errorCode: 'VALUE_CARD_EMPTY' },
    { card: 'a card past its date', number: '40010006', errorCode: 'VALUE_CARD_EXPIRED' },
    { card: 'an unknown card', number: '1', errorCode: 'INVALID_INPUT' },
    { card: 'units after money', first: '40019999', number: '40010001', errorCode: 'VALUE_CARD_AFTER_GIFTCARD' },
    {
      card: 'units for a second class of one',
      first: '40010001',
      number: '40010002',
      errorCode: 'VALUE_CARD_NOT_APPLICABLE',
    },
  ])('refuses $card', async ({ first, number, errorCode }) => {
    if (first) await reserve(first);
    expect((await reserve(number)).body.errorCode).toBe(errorCode);
  });

  it('refuses money of another country', async () => {
    order = await openOrder(5);
    await add(order, 'articles', { articleProduct: 725 });
    expect((await reserve('40010003')).body.errorCode).toBe('VALUE_CARD_WRONG_CURRENCY');
  });
});

it('opens an anonymous order to everyone until a member takes it', async () => {
  const { body: order } = await ask('POST', '/orders', { body: { businessUnit: 1, customerType: 2 } });
  const address = `/orders/${order.id}`;
  const student = { subscriptionProduct: 708 };
  expect((await ask('POST', `${address}/items/subscriptions`, { body: student })).status).toBe(200);
  expect((await ask('PUT', address, { body: { customer: 1001 } })).status).toBe(401);
  expect((await ask('PUT', address, { token, body: { customer: 1001 } })).body.customer).toEqual({ id: 1001 });
  expect((await ask('GET', address)).status).toBe(401);
  const other = await logIn('bo');
  expect((await ask('PUT', address, { token: other, body: { customer: 1002 } })).status).toBe(403);
  expect((await ask('GET', '/orders?customer=1001', { token })).body.at(-1).id).toBe(order.id);
});
