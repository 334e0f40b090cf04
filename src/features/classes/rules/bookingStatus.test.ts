import type { GroupActivity } from '@/foundation/models/records';
import { aBooking, aClass, aPlaceInQueue } from '../aClass';
import { getBookingStatus, getBookingType } from './bookingStatus';

const full = (slots: Partial<GroupActivity['slots']>) => ({
  ...aClass,
  slots: { ...aClass.slots, leftToBook: 0, leftToBookIncDropin: 0, ...slots },
});
const cancelled = { ...aClass, cancelled: true };

it.each([
  { of: 'a class with places', groupActivity: aClass, status: undefined },
  { of: 'the own class', groupActivity: full({}), booking: aBooking, status: 'Booked' },
  { of: 'a class one waits for', groupActivity: aClass, booking: aPlaceInQueue, status: 'In queue' },
  { of: 'the own class, cancelled', groupActivity: cancelled, booking: aBooking, status: 'Cancelled' },
  { of: 'a full class with a queue', groupActivity: full({ hasWaitingList: true }), status: 'Queue' },
  { of: 'a class to drop in', groupActivity: full({ leftToBookIncDropin: 2 }), status: 'Drop in' },
  { of: 'a full class', groupActivity: full({}), status: undefined },
])('says $status of $of', ({ groupActivity, booking, status }) => {
  expect(getBookingStatus(groupActivity, booking)).toBe(status);
});

it('says of an own booking whether the club has cancelled its class, if that class is known', () => {
  const summary = { instructors: [], slots: aClass.slots, cancelled: true };
  expect(getBookingType(aBooking, { 7: summary })).toBe('Cancelled');
  expect(getBookingType(aPlaceInQueue, { 8: summary })).toBe('In queue');
  expect(getBookingType(aBooking)).toBe('Booked');
});
