import type { GroupActivity } from '@/foundation/models/records';
import { aClass, aPlaceInQueue } from '../../aClass';
import { getHeaderPlaces } from './getHeaderAvailability';

const full = (slots: Partial<GroupActivity['slots']>) => ({
  ...aClass,
  slots: { ...aClass.slots, leftToBook: 0, leftToBookIncDropin: 0, ...slots },
});

it.each([
  { of: 'drop-in places alone', groupActivity: full({ leftToBookIncDropin: 3 }), places: { isDropInOnly: true } },
  {
    of: 'the queue of a full class',
    groupActivity: full({ hasWaitingList: true, inWaitingList: 7, leftToBookIncDropin: 3 }),
    places: { isDropInOnly: false, onlyQueueAvailable: true, waitingListPopulation: 7 },
  },
  {
    of: 'the own place in the queue',
    groupActivity: full({ hasWaitingList: true, inWaitingList: 7 }),
    booking: aPlaceInQueue,
    places: { onlyQueueAvailable: false, isWaitingListBooking: true, waitingListPosition: 3 },
  },
])('tells of $of', ({ groupActivity, booking, places }) => {
  expect(getHeaderPlaces(groupActivity, booking)).toMatchObject(places);
});
