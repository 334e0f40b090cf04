import type { GroupActivity, GroupActivityBooking } from '@/foundation/models/records';
import { GroupActivityActions, getGroupActivityAction, isGroupActivityActionDisabled } from '../../rules/actionButton';

/** Returns what the header of a class shows about free places and the waiting list, as props of `MServiceHeader`. */
export const getHeaderAvailability = (groupActivity: GroupActivity, booking?: GroupActivityBooking | null) => {
  const slots: Partial<GroupActivity['slots']> = groupActivity.slots ?? {};
  const { leftToBook, leftToBookIncDropin = 0, hasWaitingList, inWaitingList = 0, totalBookable } = slots;
  const isWaitingListBooking = booking?.type === 'waitingListBooking';
  /** True if the member can join the waiting list, but can't book a place. */
  const onlyQueueAvailable =
    getGroupActivityAction(groupActivity, booking) === GroupActivityActions.JOIN_WAITING_LIST &&
    !isGroupActivityActionDisabled(groupActivity, booking);
  return {
    spotCount: leftToBook ?? 0,
    totalBookable,
    dropingSpots: leftToBookIncDropin,
    isDropInOnly: leftToBook === 0 && !hasWaitingList && leftToBookIncDropin > 0,
    isWaitingListBooking,
    waitingListPosition: isWaitingListBooking ? (booking.waitingListBooking?.waitingListPosition ?? 0) : undefined,
    onlyQueueAvailable,
    waitingListPopulation: onlyQueueAvailable ? inWaitingList : undefined,
  };
};
