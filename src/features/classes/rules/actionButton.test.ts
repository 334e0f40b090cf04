/*
 * Checks which button is offered below a class, and how it is styled. The first table turns the
 * result of `getActionButtonContents` into one short string, so that label, action, message and
 * disabled state are compared together. The second table varies the booking and `isBusy` to check
 * the variant. Cases are copies of the shared fixtures with a few fields changed.
 */
import type { GroupActivity } from '@/foundation/models/records';
import { aBooking, aClass, aWaitingListBooking } from '../aClass';
import { GroupActivityActions, getActionButtonContents } from './actionButton';

const price = { amount: 9900, currency: 'SEK' };
/**
 * Makes a full class, then applies `slots` last, so an explicit `leftToBook: undefined` replaces
 * the 0. Slots passed in `changes` would be overwritten.
 */
const withSlots = (slots: Partial<GroupActivity['slots']>, changes: Partial<GroupActivity> = {}): GroupActivity => ({
  ...aClass,
  ...changes,
  slots: { ...aClass.slots, leftToBook: 0, leftToBookIncDropin: 0, ...slots },
});

// With a waiting list, 2 drop-in places still give `classFullyBooked`, as the drop-in message
// needs a class without one. An undefined `leftToBook` isn't 0, so it gives no message.
it.each([
  { classState: 'a class with free places', groupActivity: aClass, button: 'joinButton JOIN_CLASS' },
  { classState: 'a class with a price', groupActivity: { ...aClass, price }, button: 'addToCart ADD_TO_CART' },
  {
    classState: 'a full class with a waiting list',
    groupActivity: withSlots({ hasWaitingList: true, leftToBookIncDropin: 2 }),
    button: 'joinWaitingButton JOIN_WAITING_LIST classFullyBooked',
  },
  {
    classState: 'a class with a waiting list and an unknown number of places',
    groupActivity: withSlots({ hasWaitingList: true, leftToBook: undefined }),
    button: 'joinWaitingButton JOIN_WAITING_LIST',
  },
  {
    classState: 'a full class',
    groupActivity: withSlots({}),
    button: 'disabled joinButton JOIN_CLASS classFullyBooked',
  },
  {
    classState: 'a full class with drop-in places',
    groupActivity: withSlots({ leftToBookIncDropin: 3 }),
    button: 'disabled joinButton JOIN_CLASS classDropInOnlyBooked',
  },
  {
    classState: 'a cancelled class',
    groupActivity: { ...aClass, cancelled: true },
    button: 'disabled joinButton JOIN_CLASS classCancelled',
  },
  {
    classState: 'a booking of a cancelled class',
    groupActivity: { ...aClass, cancelled: true },
    booking: aBooking,
    button: 'cancelButton CANCEL_CLASS',
  },
  {
    classState: 'a waiting-list booking of a class with free places',
    groupActivity: aClass,
    booking: aWaitingListBooking,
    button: 'dropOUtButton DROP_FROM_WAITING_LIST',
  },
  { classState: 'no class', groupActivity: null, button: 'disabled NONE' },
])('shows the button "$button" for $classState', ({ groupActivity, booking, button }) => {
  const { buttonLabel, buttonAction, disableButton, message } = getActionButtonContents(groupActivity, booking);
  // Indexing the numeric enum with its value gives the action's name. Splitting drops the
  // namespace before the colon.
  const texts = [buttonLabel, GroupActivityActions[buttonAction], message].map((text) => text?.split(':').at(-1));
  // Missing parts are filtered out, so no class gives "disabled NONE".
  expect([disableButton && 'disabled', ...texts].filter(Boolean).join(' ')).toBe(button);
});

it.each([
  { classState: 'a class to book', booking: null, isBusy: false, variant: 'contained_enabled' },
  { classState: 'a booked class', booking: aBooking, isBusy: false, variant: 'outlined_error' },
  { classState: 'a class that is being booked', booking: null, isBusy: true, variant: 'contained_disabled' },
  { classState: 'a booking that is being cancelled', booking: aBooking, isBusy: true, variant: 'contained_disabled' },
])('styles the action button as $variant for $classState', ({ booking, isBusy, variant }) => {
  // The class itself can be booked, so `disableButton` depends on `isBusy` alone, and being
  // disabled overrides the booking's variant.
  expect(getActionButtonContents(aClass, booking, isBusy)).toMatchObject({
    buttonVariant: variant,
    disableButton: isBusy,
  });
});
