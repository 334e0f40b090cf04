/*
 * Sample records for tests: one class, and two bookings of it, one with a place and one at
 * position 3 of the waiting list.
 */
import type { GroupActivity, GroupActivityBooking } from '@/foundation/models/records';

/** Test data: a class that costs nothing and has free places. */
export const aClass: GroupActivity = {
  id: 7,
  name: 'Yoga',
  cancelled: false,
  businessUnit: { id: 1, name: 'Otter Harbour' },
  duration: { start: '2027-03-01T17:00:00.000Z', end: '2027-03-01T18:00:00.000Z' },
  groupActivityProduct: { id: 70 },
  instructors: [],
  slots: {
    leftToBook: 5,
    leftToBookIncDropin: 5,
    hasWaitingList: false,
    inWaitingList: 0,
    total: 20,
    totalBookable: 20,
  },
  locations: [],
};

/**
 * Repeats the id and name of `aClass` by hand, so they must change together; business unit and
 * duration are the same objects as there.
 */
const bookingFields = {
  groupActivity: { id: 7, name: 'Yoga' },
  businessUnit: aClass.businessUnit,
  duration: aClass.duration,
  isDebited: false,
};
export const aBooking: GroupActivityBooking = {
  ...bookingFields,
  type: 'groupActivityBooking',
  groupActivityBooking: { id: 700 },
};
export const aWaitingListBooking: GroupActivityBooking = {
  ...bookingFields,
  type: 'waitingListBooking',
  waitingListBooking: { id: 701, waitingListPosition: 3 },
};
