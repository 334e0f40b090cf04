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
import { useImmediacy } from './usePaymentImmediacy';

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
  const { order, isSettledElsewhere, loading, eventTerms } = useOrderToPay();
  const orderId = order?.id;
  const facility = useAppSelector(({ businessUnits }) =>
    businessUnits.businessUnits?.find(({ id }) => id === order?.businessUnit.id),
  );

  const whenToPay = useImmediacy(order);
  const isPaidLater = whenToPay.immediacy === OrderPaymentImmediacy.PAY_LATER;
  const amountDue = getAmountDue(order, reservations);
  const payer = usePayer({
    amountDue,
    facility,
    mobilePhone: guest?.mobilePhone ?? profile?.mobilePhone,
    isPaidLater,
  });
  /** Whom the club does not know gets the receipt where the value cards go. */
  const receivers = order?.valueCardItems.flatMap(({ receiverTarget }) => receiverTarget ?? []) ?? [];
  const receiptEmail = profile || receivers.length === 0 ? undefined : receivers;

  const payment = usePayment({
    paid: 'order',
    requestLink: async () => {
      if (!order) return undefined;
      if (isPaidLater && !isMember) {
        showToast(t('common:joinUsOrLogin'), 'error');
        return undefined;
      }
      return dispatch(
        requestCartLink({
          order,
          eventUpdates: eventTerms.getUpdates(),
          requestLink: () => payer.requestLink(order.id, { receiptEmail }),
          onUpdateFailed: ({ code, options }) => showToast(t(`errors:${code}`, options), 'error'),
        }),
      );
    },
    readOrder: orderId ? () => dispatch(getOrderDetails(orderId)) : undefined,
    onEnd: (parameters) => {
      navigate(order?.serviceItems.length ? 'ServicesBookingSuccess' : 'Receipt', getResultParams(parameters));
      if (!orderId) return;
      // What was refused is still a cart. What was paid is none for the next thing to go into, though it may not be read.
      if (!parameters.error) void dispatch(removeOrderIdFromAsyncStorage(orderId));
      // Only the server can end the cart that is shown, whatever the bank's page says.
      void dispatch(validateCartOrder(orderId));
    },
    onGone: () => {
      if (orderId) void dispatch(validateCartOrder(orderId));
      returnHome();
    },
  });
  const leadToResult = useEffectEvent(payment.endCart);
  useEffect(() => {
    if (isSettledElsewhere) leadToResult();
  }, [isSettledElsewhere]);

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
    coupon: useCoupon(orderId, true),
    isChanging: useAppSelector(selectIsCartChanging),
    loading,
    payer,
    payment,
    confirm: () => {
      if (payer.checkPhoneNumber()) void payment.pay();
    },
    ...whenToPay,
    openValueCards: () => navigate('OrderValueCards'),
    returnHome,
  };
}
