/*
 * Checks the rules behind booking a service: where a booking takes place, how many places are
 * left, how the service filter reacts, and which days and times are offered. Each group builds
 * only the fields that its rule reads and casts them to the full record types. The tests of
 * bookable times also use the real options from `getTimesOfDay`, so a change to those ranges can
 * alter the expected days.
 */
import type { BookableTime } from '@/features/commerce/store/services/actions';
import type { ServiceBooking, ServiceProduct } from '@/foundation/models/records';
import { getBookingLocation } from './getBookingLocation';
import { getPlacesLeft } from './getPlacesLeft';
import { getSelectedServices, getServiceOptions, toggleOption } from './serviceFilter';
import { getBookableDays } from './serviceTimes';
import { getTimesOfDay } from './timesOfDay';

describe('the location of a booked service', () => {
  const start = '2027-03-02T08:00:00.000Z';
  // Without a coach, `selectedResource` is undefined, and the location is the facility name alone.
  const booking = (bookingStart: string, coach?: string) =>
    ({
      serviceProduct: { id: 301 },
      duration: { start: bookingStart },
      selectedResource: coach && { name: coach },
    }) as ServiceBooking;
  // Has the same service but starts a day earlier. It comes first in every list, so a search by
  // service alone would wrongly return Astrid.
  const earlierBooking = booking('2027-03-01T08:00:00.000Z', 'Astrid');

  it.each([
    {
      situation: 'the booking has a coach',
      bookings: [earlierBooking, booking(start, 'Bengt')],
      location: 'Apple Yard - Bengt',
    },
    { situation: 'the booking has no coach', bookings: [earlierBooking, booking(start)], location: 'Apple Yard' },
    { situation: 'the booking has not loaded', bookings: [earlierBooking], location: 'Apple Yard' },
  ])('is "$location" if $situation', ({ bookings, location }) => {
    const item = { product: { id: 301, name: 'Friendly Start' }, duration: { start, end: start } };
    expect(getBookingLocation(item, 'Apple Yard', bookings)).toBe(location);
  });
});

it.each([
  { situation: 'the courts have 1 and 2 places', availableSlots: 5, capacities: [1, 2], placesLeft: 3 },
  { situation: 'there are 2 slots and no courts', availableSlots: 2, capacities: [], placesLeft: 2 },
  {
    situation: 'there are 2 slots and the courts are unknown',
    availableSlots: 2,
    capacities: undefined,
    placesLeft: 2,
  },
  { situation: 'there are no slots, although a court has a place', availableSlots: 0, capacities: [1], placesLeft: 0 },
])('counts $placesLeft free places if $situation', ({ availableSlots, capacities, placesLeft }) => {
  // The index serves as the resource id. Undefined capacities stay undefined, so that case tests
  // the default value in `getPlacesLeft`.
  const capacityByResource = capacities?.map((availableCapacity, resourceId) => ({ resourceId, availableCapacity }));
  expect(getPlacesLeft({ availableSlots, capacity: capacityByResource })).toBe(placesLeft);
});

describe('the service filter', () => {
  const options = ['All', 'Massage', 'Sauna'];
  // Adding "Massage" to "Sauna" completes the single services, so "All" becomes selected too.
  // Removing "Sauna" from a full selection also removes "All", which leaves only "Massage".
  it.each([
    { selected: [], pressed: 'All', newSelection: options },
    { selected: options, pressed: 'All', newSelection: [] },
    { selected: ['Sauna'], pressed: 'Massage', newSelection: options },
    { selected: options, pressed: 'Sauna', newSelection: ['Massage'] },
    { selected: ['Sauna'], pressed: 'Sauna', newSelection: [] },
  ])(
    'changes the selection from $selected to $newSelection when "$pressed" is pressed',
    ({ selected, pressed, newSelection }) => {
      expect(toggleOption(options, selected, pressed)).toEqual(newSelection);
    },
  );

  it('lists each service once, and searches only for services that the facility offers', () => {
    const product = (id: number, name: string, facility: number) =>
      ({ id, name, businessUnits: [{ id: facility }] }) as ServiceProduct;
    // Product 2 appears twice to test the removal of duplicates. Product 3 has the same name but
    // belongs to facility 5, so a search at facility 1 must leave it out.
    const products = [product(2, 'Sauna', 1), product(2, 'Sauna', 1), product(3, 'Sauna', 5), product(1, 'Massage', 1)];
    expect(getServiceOptions(products, 'All')).toEqual(options);
    // "All" is not the name of a product, so it matches nothing by itself.
    expect(getSelectedServices(products, ['All', 'Sauna'], 1)).toEqual({ ids: [2], names: ['Sauna'] });
  });
});

describe('the list of bookable times', () => {
  // Builds the start from local time, because `getBookableDays` reads local hours and minutes when
  // it filters.
  const at = (day: number, time: string) => {
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    return { serviceId: 1, duration: { start: new Date(2027, 2, day, hours, minutes).toISOString() } } as BookableTime;
  };
  // This translator returns the key itself, so a session is called, for example,
  // "services:morning".
  const timesOfDay = getTimesOfDay((key: string) => key);
  // Compares the part after the colon. "nothing selected" matches no option and so gives an empty
  // selection, which accepts every time.
  const selectTimesOfDay = (...names: string[]) =>
    timesOfDay.filter(({ session }) => names.includes(session.split(':')[1] ?? ''));
  // Deliberately out of order, both by day and within day 1. The times 11:00 and 14:00 lie on
  // limits shared by two ranges, so each matches both of its neighbours.
  const times = [at(3, '14:00'), at(1, '10:59'), at(1, '09:00'), at(2, '11:00'), at(4, '08:00')];

  it.each([
    {
      timeOfDay: 'all',
      days: [
        [1, 2],
        [2, 1],
        [3, 1],
        [4, 1],
      ],
    },
    {
      timeOfDay: 'morning',
      days: [
        [1, 2],
        [2, 1],
        [3, 0],
        [4, 1],
      ],
    },
    {
      timeOfDay: 'lunch',
      days: [
        [2, 1],
        [3, 1],
        [4, 0],
      ],
    },
    {
      timeOfDay: 'afternoon',
      days: [
        [3, 1],
        [4, 0],
      ],
    },
    { timeOfDay: 'evening', days: [] },
    {
      timeOfDay: 'nothing selected',
      days: [
        [1, 2],
        [2, 1],
        [3, 1],
        [4, 1],
      ],
    },
  ])('begins with the first day that has times for the filter "$timeOfDay"', ({ timeOfDay, days }) => {
    // For lunch, day 1 is dropped because it comes before the first match at 11:00 on day 2. Day 4
    // has only 08:00 but stays as an empty day.
    const bookableDays = getBookableDays(times, selectTimesOfDay(timeOfDay));
    expect(bookableDays.map(({ title, data }) => [new Date(Number(title)).getDate(), data.length])).toEqual(days);
  });

  it('sorts the times of a day by start, and ends after 14 days', () => {
    // With two ranges selected, a time needs to fit only one of them. Day 1 keeps 09:00 and 10:59,
    // which are at indexes 2 and 1 of the input.
    const [firstDay] = getBookableDays(times, selectTimesOfDay('morning', 'lunch'));
    expect(firstDay?.data).toEqual([times[2], times[1]]);
    // Twenty days with one time each are cut to 14. The empty selection filters nothing out.
    expect(
      getBookableDays(
        Array.from({ length: 20 }, (_, day) => at(day + 1, '09:00')),
        [],
      ),
    ).toHaveLength(14);
  });
});
