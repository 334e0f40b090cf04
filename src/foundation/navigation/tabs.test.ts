/*
 * Checks which tab `getFirstTab` picks, with a fixed clock so that the three-hour limit can be
 * tested to the minute.
 */
import { getFirstTab } from './tabs';

const now = Date.parse('2025-03-05T12:00:00.000Z');
const starting = (start: string) => ({ duration: { start: `2025-03-05T${start}:00.000Z`, end: '' } });

// With `now` at 12:00 UTC the limit is 15:00, so 14:59 counts and 15:01 doesn't; `{}` is a booking
// without a duration.
it.each([
  { situation: 'there are no bookings', bookings: [], tab: 'ExploreStack' },
  { situation: 'no booking starts within three hours', bookings: [{}, starting('15:01')], tab: 'ExploreStack' },
  {
    situation: 'a booking starts within three hours',
    bookings: [starting('18:00'), starting('14:59')],
    tab: 'MyBookingsStack',
  },
  { situation: 'a booking has already started', bookings: [starting('11:00')], tab: 'MyBookingsStack' },
])('opens $tab first if $situation', ({ bookings, tab }) => {
  expect(getFirstTab(bookings, now)).toBe(tab);
});
