/*
 * Runs the checkout of the cart, from the choice of when to pay to the page with the result.
 * `useOrderToPay` supplies the order, and the chosen time of payment and the amount due go into
 * `usePayer`. `confirm` starts `usePayment`, which calls back here to get a link, and
 * `requestCartLink` receives the event agreements together with the payer's link request. The
 * result opens a success page and then closes the cart. If the cart is closed elsewhere, an effect
 * starts the check for its result instead.
 */
import { useEffect, useEffectEvent } from 'react';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { OrderPaymentImmediacy } from '@/foundation/config/enums';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { getResultParams } from '../../payment/getResultParams';
import { usePayer } from '../../payment/usePayer';
import { usePayment } from '../../payment/usePayment';
import { getAmountDue } from '../../rules/getAmountDue';
import { removeOrderIdFromAsyncStorage, validateCartOrder } from '../../store/orders/cartOperations';
import { getOrderDetails } from '../../store/orders/operations';
import { selectIsCartChanging } from '../../store/orders/selectors';
import { useCoupon } from '../../useCoupon';
import { requestCartLink } from './requestCartLink';
import { useOrderToPay } from './useOrderToPay';
import { usePaymentImmediacy } from './usePaymentImmediacy';

export function useOrderConfirm() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const isMember = useAppSelector((state) => Boolean(state.auth.customerId));
  const profile = useAppSelector(selectCustomerProfile);
  const guest = useAppSelector((state) => state.valueCards.personalDetailsForValueCardsAndServices);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  const { order, isCartClosed, loading, eventTerms } = useOrderToPay();
  const orderId = order?.id;
  const facility = useAppSelector(({ businessUnits }) =>
    businessUnits.businessUnits?.find(({ id }) => id === order?.businessUnit.id),
  );

  const whenToPay = usePaymentImmediacy(order);
  const isPaidLater = whenToPay.immediacy === OrderPaymentImmediacy.PAY_LATER;
  const amountDue = getAmountDue(order, reservations);
  const payer = usePayer({
    amountDue,
    facility,
    mobilePhone: guest?.mobilePhone ?? profile?.mobilePhone,
    isPaidLater,
  });
  /** The server knows where to send a member's receipt. A guest's receipt goes to the recipients of the value cards. */
  const receiverTargets = order?.valueCardItems.flatMap(({ receiverTarget }) => receiverTarget ?? []) ?? [];
  // Stays undefined, not an empty list, if the guest's order has no recipients. With two value
  // cards of which one has a `receiverTarget`, the list has that one entry.
  const receiptEmail = profile || receiverTargets.length === 0 ? undefined : receiverTargets;

  const payment = usePayment({
    payableType: 'order',
    // Both early exits return undefined before anything is sent for the order.
    requestLink: async () => {
      if (!order) return undefined;
      // Paying later needs a login, so a guest gets a message instead of a link.
      if (isPaidLater && !isMember) {
        showToast(t('common:joinUsOrLogin'), 'error');
        return undefined;
      }
      return dispatch(
        requestCartLink({
          order,
          eventUpdates: eventTerms.getUpdates(),
          // Handed over as a function, because `requestCartLink` decides when to call it.
          requestLink: () => payer.requestLink(order.id, { receiptEmail }),
          onUpdateFailed: ({ code, options }) => showToast(t(`errors:${code}`, options), 'error'),
        }),
      );
    },
    fetchOrder: orderId ? () => dispatch(getOrderDetails(orderId)) : undefined,
    // Opens the result page first and doesn't wait for the clean-up, so slow storage or a slow
    // server can't delay it.
    onResult: (parameters) => {
      // One service item is enough for the booking page: an order with a service and a value card
      // opens 'ServicesBookingSuccess', an order with value cards alone opens 'Receipt'.
      navigate(order?.serviceItems.length ? 'ServicesBookingSuccess' : 'Receipt', getResultParams(parameters));
      if (!orderId) return;
      // A paid order must not become the cart again at the next start, even if the server can't confirm the payment
      // now. An order whose payment was refused is still the cart.
      if (!parameters.error) void dispatch(removeOrderIdFromAsyncStorage(orderId));
      // Removes the cart from the store, but only if the server no longer reports it as open.
      void dispatch(validateCartOrder(orderId));
    },
    // The validation also succeeds for an order that no longer exists, so it can drop the cart
    // while the member is already on the way home.
    onOrderNotFound: () => {
      if (orderId) void dispatch(validateCartOrder(orderId));
      returnHome();
    },
  });
  // Gives the effect the latest `checkEndedCart` without making it a dependency. Otherwise the
  // effect would run again whenever that function changed.
  const openResult = useEffectEvent(payment.checkEndedCart);
  // `isCartClosed` turns true when the store drops the cart while `useOrderToPay` still holds its
  // copy.
  useEffect(() => {
    if (isCartClosed) openResult();
  }, [isCartClosed]);

  return {
    order,
    buyer: {
      firstName: profile?.firstName || guest?.firstName,
      lastName: profile?.lastName || guest?.lastName,
      mobilePhone: profile?.mobilePhone ?? guest?.mobilePhone,
      shippingAddress: profile?.shippingAddress ?? guest?.address,
      email: profile?.email || guest?.email,
    },
    reservations,
    amountDue,
    eventTerms,
    coupon: useCoupon(orderId, { forCart: true }),
    isCartChanging: useAppSelector(selectIsCartChanging),
    loading,
    payer,
    payment,
    // If the phone number check returns false, no payment starts.
    confirm: () => {
      if (payer.checkPhoneNumber()) void payment.pay();
    },
    ...whenToPay,
    openValueCards: () => navigate('OrderValueCards'),
    returnHome,
  };
}
