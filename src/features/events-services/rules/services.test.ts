import type { FreeTime } from '@/features/commerce/store/services/actions';
import type { ServiceBooking, ServiceProduct } from '@/foundation/models/records';
import { getBookedPlace } from './getBookingLocation';
import { getPlacesLeft } from './getPlacesLeft';
import { getChosenServices, getServiceOptions, toggleOption } from './serviceFilter';
import { getServiceDays } from './serviceTimes';
import { getTimesOfDay } from './timesOfDay';

describe('the place of a booked time', () => {
  const start = '2027-03-02T08:00:00.000Z';
  const booking = (at: string, name?: string) =>
    ({ serviceProduct: { id: 301 }, duration: { start: at }, selectedResource: name && { name } }) as ServiceBooking;
  const earlier = booking('2027-03-01T08:00:00.000Z', 'Astrid');

  it.each([
    { bookings: 'with their resource', held: [earlier, booking(start, 'Bengt')], place: 'Apple Yard - Bengt' },
    { bookings: 'without one', held: [earlier, booking(start)], place: 'Apple Yard' },
    { bookings: 'at another time', held: [earlier], place: 'Apple Yard' },
  ])('is told by bookings $bookings: $place', ({ held, place }) => {
    const item = { product: { id: 301, name: 'Friendly Start' }, duration: { start, end: start } };
    expect(getBookedPlace(item, 'Apple Yard', held)).toBe(place);
  });
});

it.each([
  { availableSlots: 5, capacity: [1, 2], places: 3 },
  { availableSlots: 2, capacity: [], places: 2 },
  { availableSlots: 2, capacity: undefined, places: 2 },
  { availableSlots: 0, capacity: [1], places: 0 },
])('counts $places places of $capacity or $availableSlots', ({ availableSlots, capacity, places }) => {
  const byResource = capacity?.map((availableCapacity, resourceId) => ({ resourceId, availableCapacity }));
  expect(getPlacesLeft({ availableSlots, capacity: byResource })).toBe(places);
});

describe('the services to look for', () => {
  const options = ['All', 'Massage', 'Sauna'];
  it.each([
    { chosen: [], pressed: 'All', next: options },
    { chosen: options, pressed: 'All', next: [] },
    { chosen: ['Sauna'], pressed: 'Massage', next: options },
    { chosen: options, pressed: 'Sauna', next: ['Massage'] },
    { chosen: ['Sauna'], pressed: 'Sauna', next: [] },
  ])('are $next after a press on $pressed', ({ chosen, pressed, next }) => {
    expect(toggleOption(options, chosen, pressed)).toEqual(next);
  });

  it('are those that the facility offers, each once', () => {
    const product = (id: number, name: string, facility: number) =>
      ({ id, name, businessUnits: [{ id: facility }] }) as ServiceProduct;
    const products = [product(2, 'Sauna', 1), product(2, 'Sauna', 1), product(3, 'Sauna', 5), product(1, 'Massage', 1)];
    expect(getServiceOptions(products, 'All')).toEqual(options);
    expect(getChosenServices(products, ['All', 'Sauna'], 1)).toEqual({ ids: [2], names: ['Sauna'] });
  });
});

describe('the days of free times', () => {
  const at = (day: number, time: string) => {
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    return { serviceId: 1, duration: { start: new Date(2027, 2, day, hours, minutes).toISOString() } } as FreeTime;
  };
  const timesOfDay = getTimesOfDay((key: string) => key);
  const choose = (...names: string[]) =>
    timesOfDay.filter(({ session }) => names.includes(session.split(':')[1] ?? ''));
  const times = [at(3, '14:00'), at(1, '10:59'), at(1, '09:00'), at(2, '11:00'), at(4, '08:00')];

  it.each([
    {
      wanted: 'all',
      days: [
        [1, 2],
        [2, 1],
        [3, 1],
        [4, 1],
      ],
    },
    {
      wanted: 'morning',
      days: [
        [1, 2],
        [2, 1],
        [3, 0],
        [4, 1],
      ],
    },
    {
      wanted: 'lunch',
      days: [
        [2, 1],
        [3, 1],
        [4, 0],
      ],
    },
    {
      wanted: 'afternoon',
      days: [
        [3, 1],
        [4, 0],
      ],
    },
    { wanted: 'evening', days: [] },
    {
      wanted: 'none',
      days: [
        [1, 2],
        [2, 1],
        [3, 1],
        [4, 1],
      ],
    },
  ])('begin with the first one for $wanted', ({ wanted, days }) => {
    const found = getServiceDays(times, choose(wanted));
    expect(found.map(({ title, data }) => [new Date(Number(title)).getDate(), data.length])).toEqual(days);
  });

  it('list a time once, in order, for two weeks', () => {
    const [first] = getServiceDays(times, choose('morning', 'lunch'));
    expect(first?.data).toEqual([times[2], times[1]]);
    expect(
      getServiceDays(
        Array.from({ length: 20 }, (_, day) => at(day + 1, '09:00')),
        [],
      ),
    ).toHaveLength(14);
  });
});
