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
  /** The only button of a page needs none. */
  name?: string;
};
type Situation = {
  groupActivity: GroupActivity;
  product: GroupActivityProduct;
  booking: GroupActivityBooking | null;
  hasValueCard: boolean;
  isInCart: boolean;
  isBusy: boolean;
};

/** The buttons below a class. A place that costs something is paid with a value card or by way of the cart. */
export const getClassButtons = ({
  groupActivity,
  product,
  booking,
  hasValueCard,
  isInCart,
  isBusy,
}: Situation): ClassButton[] => {
  const isForSale = Boolean(product.price) && !getBookingStatus(groupActivity, booking);
  if (!isForSale) return [getActionButtonContents(groupActivity, booking, isBusy)];
  const disableButton = isInCart || isBusy;
  const toCart: ClassButton = {
    buttonLabel: isInCart ? 'common:addedToCart' : 'common:addToCart',
    buttonAction: GroupActivityActions.ADD_TO_CART,
    buttonVariant: hasValueCard ? 'outlined_enabled' : 'contained_enabled',
    disableButton,
    message: null,
    name: 'add_to_cart_action_button',
  };
  if (!hasValueCard) return [toCart];
  const withValueCard: ClassButton = {
    buttonLabel: 'groupActivityDetailsPage:bookNowWithValueCardButton',
    buttonAction: GroupActivityActions.BOOK_NOW_VALUE_CARD,
    buttonVariant: 'contained_enabled',
    disableButton,
    message: null,
    name: 'book_with_value_card_action_button',
  };
  return [withValueCard, toCart];
};
