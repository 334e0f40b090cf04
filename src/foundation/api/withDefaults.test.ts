import { BookingsService } from './BookingsService';
import { BusinessUnitsService } from './BusinessUnitsService';
import { fillOrder } from './extractOrder';
import { GroupActivityListService } from './GroupActivityListService';
import { serve } from './mockServer';
import { ServicesService } from './ServicesService';

const duration = { start: '2027-03-01T09:00:00.000Z', end: '2027-03-01T10:00:00.000Z' };
const gym = { id: 5, name: 'Apple Yard' };

it.each([
  {
    what: 'a booking without a name has none',
    load: () => BookingsService.getServiceBookings(42),
    answer: [{ id: 1, duration, serviceProduct: { id: 7 } }],
    list: [{ id: 1, duration, serviceProduct: { id: 7, name: '-' } }],
  },
  {
    what: 'a booked event without its facility is left out, and the others stay',
    load: () => BookingsService.getEventsBookings(42),
    answer: [{ id: 1 }, { id: 2, businessUnit: gym, event: gym, participants: [{ id: 3 }] }],
    list: [{ id: 2, businessUnit: gym, event: gym, participants: [{ id: 3 }] }],
  },
  {
    what: 'a class without its facility has the one that was asked',
    load: () => GroupActivityListService.getGroupActivityList(duration.start, duration.end, 5),
    answer: [{ id: 1 }, { id: 2, businessUnit: gym }],
    list: [
      { id: 1, businessUnit: { id: 5 } },
      { id: 2, businessUnit: gym },
    ],
  },
  {
    what: 'a free time that is at no time is none',
    load: () => ServicesService.getServiceItemSuggestions(301, 5, duration),
    answer: [{ availableSlots: 1 }, { duration }],
    list: [{ duration }],
  },
  {
    what: 'a way to pay that has no type is none',
    load: () => BusinessUnitsService.getPaymentMethods(5),
    answer: [{ id: 1 }, { id: 2, type: 'SWISH' }],
    list: [{ id: 2, type: 'SWISH' }],
  },
])('$what', async ({ load, answer, list }) => {
  serve({});
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(answer)));
  expect(await load()).toEqual(list);
});

it('fills what the club leaves out of an order, in the currency of its items', () => {
  const nothing = { amount: 0, currency: 'SEK' };
  const card = { id: 1, price: { amount: 500, currency: 'SEK' } };
  const answer = { id: 7, preliminary: true, articleItems: [card], leftToPay: { currency: 'SEK' } };
  expect(fillOrder(JSON.parse(JSON.stringify(answer)))).toMatchObject({
    preliminary: true,
    articleItems: [{ ...card, product: { id: 0, name: '-' }, quantity: 1 }],
    eventItems: [],
    serviceItems: [],
    valueCardItems: [],
    leftToPay: nothing,
    couponDiscount: nothing,
  });
});
