/*
 * Checks the finished English sentences, so a change to the translations can fail these cases as
 * well as a change to the logic.
 */
import { getTranslate } from '@/foundation/util/translator';
import { type Availability, getAvailabilityText } from './getAvailabilityText';

// The counts 99 and 100 mark the limit where "99+" starts. Rows with several fields fix the order
// of the checks: with 3 free places, a waiting list booking still reads "3 of 9 slots left", and
// only with none free does the list position appear.
it.each<{ availability: Availability; text: string }>([
  { availability: { count: 5, totalBookable: 20 }, text: '5 of 20 slots left' },
  { availability: { count: 99, totalBookable: 150 }, text: '99 of 150 slots left' },
  { availability: { count: 100, totalBookable: 150 }, text: '99+ of 150 slots left' },
  { availability: { count: 3, totalBookable: 9, isWaitingListBooking: true }, text: '3 of 9 slots left' },
  { availability: { count: 0, isWaitingListBooking: true }, text: 'No. 1 on waiting list' },
  { availability: { isWaitingListBooking: true, waitingListPosition: 3 }, text: 'No. 3 on waiting list' },
  { availability: { onlyQueueAvailable: true }, text: '0 on waiting list' },
  {
    availability: { isDropInOnly: true, dropingSpots: 2, fullyBookedMessage: 'groupActivityDetailsPage:slotsDropIn' },
    text: '2 slots, drop-in',
  },
  { availability: {}, text: 'Fully booked' },
])('returns the text "$text" for the availability $availability', ({ availability, text }) => {
  expect(getAvailabilityText(getTranslate(), availability)).toBe(text);
});
