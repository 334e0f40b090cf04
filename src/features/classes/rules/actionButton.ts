import type { GroupActivity, GroupActivityBooking } from '@/foundation/models/records';
import type { TranslationKey } from '@/translations/tables';
import type { MButtonType } from '@/ui-kit/buttons/MButton/buttonStyles';

/** What the button below a class does when it is pressed. */
export enum GroupActivityActions {
  JOIN_CLASS,
  JOIN_WAITING_LIST,
  CANCEL_CLASS,
  DROP_FROM_WAITING_LIST,
  NONE,
  ADD_TO_CART,
  BOOK_NOW_VALUE_CARD,
}

type ButtonState = {
  buttonLabel: TranslationKey | null;
  buttonAction: GroupActivityActions;
  /** True if there is nothing that the member can do with the class. */
  isDisabled?: boolean;
  message?: TranslationKey | null;
};
type OptionalClass = GroupActivity | null | undefined;
type OptionalBooking = GroupActivityBooking | null | undefined;

/** Returns the message about a full class. Null if places are free, or if the server hasn't sent their number. */
const getFullyBookedMessage = ({
  leftToBook,
  leftToBookIncDropin,
  hasWaitingList,
}: Partial<GroupActivity['slots']>) => {
  if (leftToBook !== 0) return null;
  return leftToBookIncDropin && !hasWaitingList
    ? 'groupActivityDetailsPage:classDropInOnlyBooked'
    : 'groupActivityDetailsPage:classFullyBooked';
};

/** Decides what the button offers. A member with a booking can cancel it, even if the class itself has been cancelled.
 * Without a booking, the button depends on the class: its price, free places and waiting list. */
const getButtonState = (groupActivity: OptionalClass, booking: OptionalBooking): ButtonState => {
  if (booking?.type === 'waitingListBooking') {
    return {
      buttonLabel: 'groupActivityDetailsPage:dropOUtButton',
      buttonAction: GroupActivityActions.DROP_FROM_WAITING_LIST,
    };
  }
  if (booking) {
    return { buttonLabel: 'groupActivityDetailsPage:cancelButton', buttonAction: GroupActivityActions.CANCEL_CLASS };
  }
  if (!groupActivity) return { buttonLabel: null, buttonAction: GroupActivityActions.NONE, isDisabled: true };

  const slots: Partial<GroupActivity['slots']> = groupActivity.slots ?? {};
  const joinButton: ButtonState = groupActivity.price
    ? { buttonLabel: 'common:addToCart', buttonAction: GroupActivityActions.ADD_TO_CART }
    : { buttonLabel: 'groupActivityDetailsPage:joinButton', buttonAction: GroupActivityActions.JOIN_CLASS };
  if (groupActivity.cancelled) {
    return { ...joinButton, isDisabled: true, message: 'groupActivityDetailsPage:classCancelled' };
  }
  if (slots.leftToBook) return joinButton;
  if (slots.hasWaitingList) {
    return {
      buttonLabel: 'groupActivityDetailsPage:joinWaitingButton',
      buttonAction: GroupActivityActions.JOIN_WAITING_LIST,
      message: getFullyBookedMessage(slots),
    };
  }
  return { ...joinButton, isDisabled: true, message: getFullyBookedMessage(slots) };
};

export const getGroupActivityAction = (groupActivity: OptionalClass, booking: OptionalBooking) =>
  getButtonState(groupActivity, booking).buttonAction;

export const isGroupActivityActionDisabled = (groupActivity: OptionalClass, booking: OptionalBooking) =>
  getButtonState(groupActivity, booking).isDisabled ?? false;

/** Returns what the button below a class shows and does. `isBusy` disables it while the class is being booked or
 * cancelled. */
export const getActionButtonContents = (groupActivity: OptionalClass, booking: OptionalBooking, isBusy = false) => {
  const { buttonLabel, buttonAction, isDisabled = false, message = null } = getButtonState(groupActivity, booking);
  const disableButton = isDisabled || isBusy;
  const enabledVariant: MButtonType = booking ? 'outlined_error' : 'contained_enabled';
  const buttonVariant: MButtonType = disableButton ? 'contained_disabled' : enabledVariant;
  return { buttonLabel, buttonAction, disableButton, buttonVariant, message };
};
