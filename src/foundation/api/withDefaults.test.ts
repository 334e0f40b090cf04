/*
 * Checks what the services do with records that arrive with missing fields. Each table row pairs a
 * shortened server answer with the records that the service must return, and one shared body
 * serves that answer through a replaced `fetch`. The order test calls `withOrderDefaults`
 * directly, without a request.
 */
import { BookingsService } from './BookingsService';
import { BusinessUnitsService } from './BusinessUnitsService';
import { withOrderDefaults } from './extractOrder';
import { GroupActivityListService } from './GroupActivityListService';
import { mockServer } from './mockServer';
import { ServicesService } from './ServicesService';

const duration = { start: '2027-03-01T09:00:00.000Z', end: '2027-03-01T10:00:00.000Z' };
const facility = { id: 5, name: 'Apple Yard' };

it.each([
  {
    rule: 'a service without a name is called "-"',
    // Id 7 must survive the merge with the default, which may add just the name.
    load: () => BookingsService.getServiceBookings(42),
    response: [{ id: 1, duration, serviceProduct: { id: 7 } }],
    records: [{ id: 1, duration, serviceProduct: { id: 7, name: '-' } }],
  },
  {
    rule: 'a booked event without a facility is left out',
    load: () => BookingsService.getEventsBookings(42),
    response: [{ id: 1 }, { id: 2, businessUnit: facility, event: facility, participants: [{ id: 3 }] }],
    records: [{ id: 2, businessUnit: facility, event: facility, participants: [{ id: 3 }] }],
  },
  {
    rule: 'a class without a facility gets the requested one',
    // The 5 passed here comes back as the facility of record 1, with an id but no name.
    load: () => GroupActivityListService.getGroupActivityList(duration.start, duration.end, 5),
    response: [{ id: 1 }, { id: 2, businessUnit: facility }],
    records: [
      { id: 1, businessUnit: { id: 5 } },
      { id: 2, businessUnit: facility },
    ],
  },
  {
    rule: 'a bookable time without a start and an end is left out',
    load: () => ServicesService.getServiceItemSuggestions(301, 5, duration),
    response: [{ availableSlots: 1 }, { duration }],
    records: [{ duration }],
  },
  {
    rule: 'a payment method without a type is left out',
    load: () => BusinessUnitsService.getPaymentMethods(5),
    response: [{ id: 1 }, { id: 2, type: 'SWISH' }],
    records: [{ id: 2, type: 'SWISH' }],
  },
])('completes or drops incomplete records: $rule', async ({ load, response, records }) => {
  mockServer({});
  // Gives the same answer for any URL, so the request itself isn't checked. A `Response` body can
  // be read just once, so a loader must not read it twice.
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(response)));
  expect(await load()).toEqual(records);
});

it('adds missing lists and amounts to an order, in the currency of its items', () => {
  const zeroAmount = { amount: 0, currency: 'SEK' };
  const card = { id: 1, price: { amount: 500, currency: 'SEK' } };
  const order = { id: 7, preliminary: true, articleItems: [card], leftToPay: { currency: 'SEK' } };
  // The JSON round trip passes a deep copy typed `any`, so the incomplete order compiles.
  // `toMatchObject` ignores further fields of the result.
  expect(withOrderDefaults(JSON.parse(JSON.stringify(order)))).toMatchObject({
    preliminary: true,
    articleItems: [{ ...card, product: { id: 0, name: '-' }, quantity: 1 }],
    eventItems: [],
    serviceItems: [],
    valueCardItems: [],
    leftToPay: zeroAmount,
    couponDiscount: zeroAmount,
  });
});
