import type { GroupActivity, GroupActivityBooking } from '@/foundation/models/records';

/** For tests: a free class with places, and a place in it. */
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

const own = {
  groupActivity: { id: 7, name: 'Yoga' },
  businessUnit: aClass.businessUnit,
  duration: aClass.duration,
  isDebited: false,
};
export const aBooking: GroupActivityBooking = {
  ...own,
  type: 'groupActivityBooking',
  groupActivityBooking: { id: 700 },
};
export const aPlaceInQueue: GroupActivityBooking = {
  ...own,
  type: 'waitingListBooking',
  waitingListBooking: { id: 701, waitingListPosition: 3 },
};
