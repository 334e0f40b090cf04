/*
 * Checks the status shown on a class in the schedule and on the member's own bookings. The table
 * passes class and booking to `getBookingStatus`, while the last test gives `getBookingType`
 * summaries keyed by class id.
 */
import type { GroupActivity } from '@/foundation/models/records';
import { aBooking, aClass, aWaitingListBooking } from '../aClass';
import { getBookingStatus, getBookingType } from './bookingStatus';

/**
 * Keeps the fixture's `hasWaitingList` unless it is overridden. "Drop in" is returned only if that
 * value is exactly false.
 */
const full = (slots: Partial<GroupActivity['slots']>) => ({
  ...aClass,
  slots: { ...aClass.slots, leftToBook: 0, leftToBookIncDropin: 0, ...slots },
});
const cancelled = { ...aClass, cancelled: true };

it.each([
  { classState: 'a class with free places', groupActivity: aClass, status: undefined },
  { classState: 'a booked class', groupActivity: full({}), booking: aBooking, status: 'Booked' },
  {
    classState: 'a class with the member on the waiting list',
    groupActivity: aClass,
    booking: aWaitingListBooking,
    status: 'In queue',
  },
  { classState: 'a booked class that was cancelled', groupActivity: cancelled, booking: aBooking, status: 'Cancelled' },
  { classState: 'a full class with a waiting list', groupActivity: full({ hasWaitingList: true }), status: 'Queue' },
  {
    classState: 'a full class with drop-in places',
    groupActivity: full({ leftToBookIncDropin: 2 }),
    status: 'Drop in',
  },
  { classState: 'a full class', groupActivity: full({}), status: undefined },
])('returns the status $status for $classState', ({ groupActivity, booking, status }) => {
  expect(getBookingStatus(groupActivity, booking)).toBe(status);
});

// The summary under key 7 belongs to the class of `aBooking`. Key 8 isn't the class of
// `aWaitingListBooking`, so its cancellation is ignored. Without summaries, the booking's type
// decides.
it('shows a booking as cancelled only if its own class has been cancelled', () => {
  const summary = { instructors: [], slots: aClass.slots, cancelled: true };
  expect(getBookingType(aBooking, { 7: summary })).toBe('Cancelled');
  expect(getBookingType(aWaitingListBooking, { 8: summary })).toBe('In queue');
  expect(getBookingType(aBooking)).toBe('Booked');
});
