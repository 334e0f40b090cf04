import type { GroupActivity, GroupActivityBooking } from '@/foundation/models/records';
import type { TranslationKey } from '@/translations/tables';
import type { MButtonType } from '@/ui-kit/buttons/MButton/buttonStyles';

/** What the button of a class can do. */
export enum GroupActivityActions {
  JOIN_CLASS,
  JOIN_WAITING_LIST,
  CANCEL_CLASS,
  DROP_FROM_WAITING_LIST,
  NONE,
  ADD_TO_CART,
  BOOK_NOW_VALUE_CARD,
}

type Offer = {
  buttonLabel: TranslationKey | null;
  buttonAction: GroupActivityActions;
  /** Whatever else goes on. */
  isClosed?: boolean;
  message?: TranslationKey | null;
};
type OptionalClass = GroupActivity | null | undefined;
type OptionalBooking = GroupActivityBooking | null | undefined;

const getFullMessage = (
  { leftToBook, leftToBookIncDropin }: Partial<GroupActivity['slots']>,
  hasWaitingList = false,
) => {
  if (leftToBook !== 0) return null;
  return leftToBookIncDropin && !hasWaitingList
    ? 'groupActivityDetailsPage:classDropInOnlyBooked'
    : 'groupActivityDetailsPage:classFullyBooked';
};

/** A booking decides alone; without one, the state of the class does. */
const getOffer = (groupActivity: OptionalClass, booking: OptionalBooking): Offer => {
  if (booking?.type === 'waitingListBooking') {
    return {
      buttonLabel: 'groupActivityDetailsPage:dropOUtButton',
      buttonAction: GroupActivityActions.DROP_FROM_WAITING_LIST,
    };
  }
  if (booking) {
    return { buttonLabel: 'groupActivityDetailsPage:cancelButton', buttonAction: GroupActivityActions.CANCEL_CLASS };
  }
  if (!groupActivity) return { buttonLabel: null, buttonAction: GroupActivityActions.NONE, isClosed: true };

  const slots: Partial<GroupActivity['slots']> = groupActivity.slots ?? {};
  const join: Offer = groupActivity.price
    ? { buttonLabel: 'common:addToCart', buttonAction: GroupActivityActions.ADD_TO_CART }
    : { buttonLabel: 'groupActivityDetailsPage:joinButton', buttonAction: GroupActivityActions.JOIN_CLASS };
  if (groupActivity.cancelled) {
    return { ...join, isClosed: true, message: 'groupActivityDetailsPage:classCancelled' };
  }
  if (slots.leftToBook) return join;
  if (slots.hasWaitingList) {
    return {
      buttonLabel: 'groupActivityDetailsPage:joinWaitingButton',
      buttonAction: GroupActivityActions.JOIN_WAITING_LIST,
      message: getFullMessage(slots, true),
    };
  }
  return { ...join, isClosed: true, message: getFullMessage(slots) };
};

export const getGroupActivityAction = (groupActivity: OptionalClass, booking: OptionalBooking) =>
  getOffer(groupActivity, booking).buttonAction;

export const isGroupActivityActionDisabled = (groupActivity: OptionalClass, booking: OptionalBooking) =>
  getOffer(groupActivity, booking).isClosed ?? false;

/** `isBusy` while this class is being booked or given back. */
export const getActionButtonContents = (groupActivity: OptionalClass, booking: OptionalBooking, isBusy = false) => {
  const { buttonLabel, buttonAction, isClosed = false, message = null } = getOffer(groupActivity, booking);
  const disableButton = isClosed || isBusy;
  const enabledLook: MButtonType = booking ? 'outlined_error' : 'contained_enabled';
  const buttonVariant: MButtonType = disableButton ? 'contained_disabled' : enabledLook;
  return { buttonLabel, buttonAction, disableButton, buttonVariant, message };
};
