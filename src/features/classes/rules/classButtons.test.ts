import type { GroupActivityProduct } from '@/foundation/models/records';
import { aBooking, aClass } from '../aClass';
import { getClassButtons } from './classButtons';

const free: GroupActivityProduct = {
  id: 70,
  name: 'Yoga',
  description: '',
  assets: [],
  businessUnits: [],
  participantsMustPay: false,
};
const paid = { ...free, price: { amount: 9900, currency: 'SEK' } };
const full = { ...aClass, slots: { ...aClass.slots, leftToBook: 0, hasWaitingList: true } };

it.each([
  { case: 'a free class', product: free, buttons: ['joinButton'] },
  { case: 'a paid one', product: paid, buttons: ['addToCart'] },
  {
    case: 'one that a value card can pay',
    product: paid,
    hasValueCard: true,
    buttons: ['bookNowWithValueCardButton', 'addToCart'],
  },
  { case: 'one in the cart', product: paid, isInCart: true, buttons: ['closed addedToCart'] },
  { case: 'a paid booking', product: paid, hasValueCard: true, booking: aBooking, buttons: ['cancelButton'] },
  { case: 'a paid one with a queue', product: paid, groupActivity: full, buttons: ['joinWaitingButton'] },
])('offers for $case: $buttons', ({ product, groupActivity = aClass, booking = null, buttons, ...rest }) => {
  const given = { hasValueCard: false, isInCart: false, isBusy: false, ...rest };
  const offered = getClassButtons({ groupActivity, product, booking, ...given }).map(
    ({ buttonLabel, disableButton }) => `${disableButton ? 'closed ' : ''}${buttonLabel?.split(':')[1]}`,
  );
  expect(offered).toEqual(buttons);
});
