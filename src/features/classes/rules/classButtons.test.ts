/*
 * Checks which buttons appear below a class, and in which order. Each case combines a product with
 * a class and booking, and compares the labels from `getClassButtons`.
 */
import type { GroupActivityProduct } from '@/foundation/models/records';
import { aBooking, aClass } from '../aClass';
import { getClassButtons } from './classButtons';

/**
 * Has no `price`, so the class isn't for sale and the button comes from `getActionButtonContents`.
 */
const free: GroupActivityProduct = {
  id: 70,
  name: 'Yoga',
  description: '',
  assets: [],
  businessUnits: [],
  participantsMustPay: false,
};
const paid = { ...free, price: { amount: 9900, currency: 'SEK' } };
/**
 * No places plus a waiting list gives the status "Queue", which keeps even a paid class from being
 * for sale.
 */
const full = { ...aClass, slots: { ...aClass.slots, leftToBook: 0, hasWaitingList: true } };

it.each([
  { classState: 'a class without a price', product: free, buttons: ['joinButton'] },
  { classState: 'a class with a price', product: paid, buttons: ['addToCart'] },
  {
    classState: 'a class that a value card can pay for',
    product: paid,
    hasValueCard: true,
    buttons: ['bookNowWithValueCardButton', 'addToCart'],
  },
  { classState: 'a class in the cart', product: paid, isInCart: true, buttons: ['disabled addedToCart'] },
  {
    classState: 'a booked class with a price',
    product: paid,
    hasValueCard: true,
    booking: aBooking,
    buttons: ['cancelButton'],
  },
  {
    classState: 'a full class with a price and a waiting list',
    product: paid,
    groupActivity: full,
    buttons: ['joinWaitingButton'],
  },
])(
  'shows the buttons $buttons for $classState',
  ({ product, groupActivity = aClass, booking = null, buttons, ...changes }) => {
    // A case lists only the flags that differ from false.
    const options = { hasValueCard: false, isInCart: false, isBusy: false, ...changes };
    // Turns "common:addedToCart" on a disabled button into "disabled addedToCart".
    const shownButtons = getClassButtons({ groupActivity, product, booking, ...options }).map(
      ({ buttonLabel, disableButton }) => `${disableButton ? 'disabled ' : ''}${buttonLabel?.split(':')[1]}`,
    );
    expect(shownButtons).toEqual(buttons);
  },
);
