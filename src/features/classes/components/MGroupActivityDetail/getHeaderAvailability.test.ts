/*
 * Checks how `getHeaderAvailability` tells drop-in places, an open waiting list and the member's
 * own place on that list apart, using variations of one fully booked class.
 */
import type { GroupActivity } from '@/foundation/models/records';
import { aClass, aWaitingListBooking } from '../../aClass';
import { getHeaderAvailability } from './getHeaderAvailability';

/**
 * The overrides come last, so a case can leave 3 drop-in places while `leftToBook` stays 0.
 */
const full = (slots: Partial<GroupActivity['slots']>) => ({
  ...aClass,
  slots: { ...aClass.slots, leftToBook: 0, leftToBookIncDropin: 0, ...slots },
});

// The second case has drop-in places too, which shows that a waiting list takes precedence over
// them.
it.each([
  {
    classState: 'a full class with drop-in places',
    groupActivity: full({ leftToBookIncDropin: 3 }),
    availability: { isDropInOnly: true },
  },
  {
    classState: 'a full class with a waiting list',
    groupActivity: full({ hasWaitingList: true, inWaitingList: 7, leftToBookIncDropin: 3 }),
    availability: { isDropInOnly: false, onlyQueueAvailable: true, waitingListPopulation: 7 },
  },
  {
    classState: 'a class with the member on the waiting list',
    groupActivity: full({ hasWaitingList: true, inWaitingList: 7 }),
    booking: aWaitingListBooking,
    availability: { onlyQueueAvailable: false, isWaitingListBooking: true, waitingListPosition: 3 },
  },
])('returns the availability $availability for $classState', ({ groupActivity, booking, availability }) => {
  // Compares the listed properties and ignores others, such as `spotCount`.
  expect(getHeaderAvailability(groupActivity, booking)).toMatchObject(availability);
});
