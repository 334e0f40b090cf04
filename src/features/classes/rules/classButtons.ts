import type { GroupActivity, GroupActivityBooking, GroupActivityProduct } from '@/foundation/models/records';
import type { TranslationKey } from '@/translations/tables';
import type { MButtonType } from '@/ui-kit/buttons/MButton/buttonStyles';
import { GroupActivityActions, getActionButtonContents } from './actionButton';
import { getBookingStatus } from './bookingStatus';

export type ClassButton = {
  buttonLabel: TranslationKey | null;
  buttonAction: GroupActivityActions;
  buttonVariant: MButtonType;
  disableButton: boolean;
  message: TranslationKey | null;
  /** Distinguishes the cart button from the value card button. Other buttons use the default test id. */
  testId?: string;
};
type ClassButtonOptions = {
  groupActivity: GroupActivity;
  product: GroupActivityProduct;
  booking: GroupActivityBooking | null;
  hasValueCard: boolean;
  isInCart: boolean;
  isBusy: boolean;
};

/** Returns the buttons below a class. Usually there is only one, for example to book the class or cancel the booking. A
 * class that is for sale has a cart button and, if the member has a valid value card, another one to book with it. */
export const getClassButtons = ({
  groupActivity,
  product,
  booking,
  hasValueCard,
  isInCart,
  isBusy,
}: ClassButtonOptions): ClassButton[] => {
  // A class with a status isn't for sale, because it is booked, cancelled or full. A full class without a waiting list
  // or drop-in places has no status: it looks as if it were for sale, but the server refuses the booking.
  const isForSale = Boolean(product.price) && !getBookingStatus(groupActivity, booking);
  if (!isForSale) return [getActionButtonContents(groupActivity, booking, isBusy)];
  const disableButton = isInCart || isBusy;
  const cartButton: ClassButton = {
    buttonLabel: isInCart ? 'common:addedToCart' : 'common:addToCart',
    buttonAction: GroupActivityActions.ADD_TO_CART,
    buttonVariant: hasValueCard ? 'outlined_enabled' : 'contained_enabled',
    disableButton,
    message: null,
    testId: 'add_to_cart_action_button',
  };
  if (!hasValueCard) return [cartButton];
  const valueCardButton: ClassButton = {
    buttonLabel: 'groupActivityDetailsPage:bookNowWithValueCardButton',
    buttonAction: GroupActivityActions.BOOK_NOW_VALUE_CARD,
    buttonVariant: 'contained_enabled',
    disableButton,
    message: null,
    testId: 'book_with_value_card_action_button',
  };
  return [valueCardButton, cartButton];
};
