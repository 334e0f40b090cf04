import { getFirstTab } from './tabs';

const now = Date.parse('2025-03-05T12:00:00.000Z');
const starting = (start: string) => ({ duration: { start: `2025-03-05T${start}:00.000Z`, end: '' } });

it.each([
  { bookings: [], tab: 'ExploreStack' },
  { bookings: [{}, starting('15:01')], tab: 'ExploreStack' },
  { bookings: [starting('18:00'), starting('14:59')], tab: 'MyBookingsStack' },
  { bookings: [starting('11:00')], tab: 'MyBookingsStack' }, // has already started
])('opens $tab first for a member with the bookings $bookings', ({ bookings, tab }) => {
  expect(getFirstTab(bookings, now)).toBe(tab);
});
