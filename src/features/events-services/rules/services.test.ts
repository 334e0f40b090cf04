import type { ServiceBooking } from '@/foundation/models/records';
import { getBookedPlace } from './getBookedPlace';
import { getPlacesLeft } from './getPlacesLeft';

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
