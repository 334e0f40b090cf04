import type { GroupActivity } from '@/foundation/models/records';
import { aBooking, aClass, aPlaceInQueue } from '../aClass';
import { GroupActivityActions, getActionButtonContents } from './actionButton';

const price = { amount: 9900, currency: 'SEK' };
const withSlots = (slots: Partial<GroupActivity['slots']>, rest: Partial<GroupActivity> = {}): GroupActivity => ({
  ...aClass,
  ...rest,
  slots: { ...aClass.slots, leftToBook: 0, leftToBookIncDropin: 0, ...slots },
});

it.each([
  { case: 'a free place', groupActivity: aClass, offer: 'joinButton JOIN_CLASS' },
  { case: 'a paid place', groupActivity: { ...aClass, price }, offer: 'addToCart ADD_TO_CART' },
  {
    case: 'a full class with a queue',
    groupActivity: withSlots({ hasWaitingList: true, leftToBookIncDropin: 2 }),
    offer: 'joinWaitingButton JOIN_WAITING_LIST classFullyBooked',
  },
  {
    case: 'a queue beside unknown places',
    groupActivity: withSlots({ hasWaitingList: true, leftToBook: undefined }),
    offer: 'joinWaitingButton JOIN_WAITING_LIST',
  },
  { case: 'a full class', groupActivity: withSlots({}), offer: 'closed joinButton JOIN_CLASS classFullyBooked' },
  {
    case: 'places for who drops in',
    groupActivity: withSlots({ leftToBookIncDropin: 3 }),
    offer: 'closed joinButton JOIN_CLASS classDropInOnlyBooked',
  },
  {
    case: 'a class that the club has cancelled',
    groupActivity: { ...aClass, cancelled: true },
    offer: 'closed joinButton JOIN_CLASS classCancelled',
  },
  {
    case: 'a booking of a cancelled class',
    groupActivity: { ...aClass, cancelled: true },
    booking: aBooking,
    offer: 'cancelButton CANCEL_CLASS',
  },
  {
    case: 'a place in the queue while others are free',
    groupActivity: aClass,
    booking: aPlaceInQueue,
    offer: 'dropOUtButton DROP_FROM_WAITING_LIST',
  },
  { case: 'no class', groupActivity: null, offer: 'closed NONE' },
])('offers for $case: $offer', ({ groupActivity, booking, offer }) => {
  const { buttonLabel, buttonAction, disableButton, message } = getActionButtonContents(groupActivity, booking);
  const texts = [buttonLabel, GroupActivityActions[buttonAction], message].map((text) => text?.split(':').at(-1));
  expect([disableButton && 'closed', ...texts].filter(Boolean).join(' ')).toBe(offer);
});

it.each([
  { booking: null, isBusy: false, look: 'contained_enabled' },
  { booking: aBooking, isBusy: false, look: 'outlined_error' },
  { booking: null, isBusy: true, look: 'contained_disabled' },
  { booking: aBooking, isBusy: true, look: 'contained_disabled' },
])('looks $look when busy is $isBusy', ({ booking, isBusy, look }) => {
  expect(getActionButtonContents(aClass, booking, isBusy)).toMatchObject({
    buttonVariant: look,
    disableButton: isBusy,
  });
});
