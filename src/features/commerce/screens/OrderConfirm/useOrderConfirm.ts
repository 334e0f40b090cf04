import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { getAmountDue } from '@/features/sign-up/rules/getAmountDue';
import { OrderPaymentImmediacy, PaymentAlternative } from '@/foundation/config/enums';
import { Feature, feature } from '@/foundation/config/features';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { getPaymentMethods } from '@/foundation/store/businessUnits/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { getResultParams } from '../../payment/getResultParams';

import { useLoad } from '../../payment/useLoad';
import { usePayer } from '../../payment/usePayer';
import { usePayment } from '../../payment/usePayment';
import { validateCartOrder } from '../../store/orders/cartOperations';
import { getOrderConfirmationMessage, getOrderDetails, getReservationsForOrder } from '../../store/orders/operations';
import { selectOrderForCart } from '../../store/orders/selectors';
import { getValueCardProducts } from '../../store/products/operations';
import { useCoupon } from '../../useCoupon';
import { usePaymentAlternativeForOrder } from '../../usePaymentAlternativeForOrder';
import { requestCartLink } from './requestCartLink';
import { useEventTerms } from './useEventTerms';

const { PAY_NOW, PAY_LATER } = OrderPaymentImmediacy;

/** When the order is paid: as the member chose, as long as its content leaves the choice. */
function useImmediacy(alternative: PaymentAlternative) {
  const [choice, setChoice] = useState<{ alternative: PaymentAlternative; immediacy: OrderPaymentImmediacy }>();
  const usual = alternative === PaymentAlternative.CONFIRM ? PAY_LATER : PAY_NOW;
  return {
    immediacy: choice?.alternative === alternative ? choice.immediacy : usual,
    chooseImmediacy: (chosen: OrderPaymentImmediacy) => setChoice({ alternative, immediacy: chosen }),
  };
}

export function useOrderConfirm() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const profile = useAppSelector(selectCustomerProfile);
  const guest = useAppSelector((state) => state.valueCards.personalDetailsForValueCardsAndServices);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);

  /** A cart that is settled elsewhere leaves the state; its member still has to learn how it ended. */
  const cart = useAppSelector(selectOrderForCart);
  const [order, setOrder] = useState(cart);
  if (cart && cart !== order) setOrder(cart);
  const orderId = order?.id;
  const facilityId = order?.businessUnit.id;
  const facility = useAppSelector(({ businessUnits }) =>
    businessUnits.businessUnits?.find(({ id }) => id === facilityId),
  );

  const eventTerms = useEventTerms(order);
  const loadTerms = eventTerms.load;
  const loading = useLoad(
    useCallback(async () => {
      if (!order?.preliminary) return {};
      const outcomes = await Promise.all([
        dispatch(getReservationsForOrder(order.id)),
        dispatch(getPaymentMethods(order.businessUnit.id, order.id)),
        loadTerms(),
      ]);
      return { error: outcomes.find(({ error }) => error)?.error };
    }, [dispatch, order, loadTerms]),
  );
  useEffect(() => {
    void dispatch(getValueCardProducts());
    if (customerId) void dispatch(getCustomerValueCards(customerId));
  }, [dispatch, customerId]);
  useEffect(() => {
    if (facilityId) void dispatch(getOrderConfirmationMessage(facilityId));
  }, [dispatch, facilityId]);

  const canPayLater = feature(Feature.PAY_LATER).enabled;
  const orderAlternative = usePaymentAlternativeForOrder(order);
  const alternative = canPayLater ? orderAlternative : PaymentAlternative.PAY;
  const { immediacy, chooseImmediacy } = useImmediacy(alternative);
  const isPaidLater = immediacy === PAY_LATER;

  const amountDue = getAmountDue(order, reservations);
  const payer = usePayer({
    amountDue,
    facility,
    mobilePhone: guest?.mobilePhone ?? profile?.mobilePhone,
    isPaidLater,
  });
  const receivers = order?.valueCardItems.flatMap(({ receiverTarget }) => receiverTarget ?? []) ?? [];

  const payment = usePayment({
    paid: 'order',
    requestLink: async () => {
      if (!order) return undefined;
      if (isPaidLater && !customerId) {
        showToast(t('common:joinUsOrLogin'), 'error');
        return undefined;
      }
      return dispatch(
        requestCartLink({
          order,
          eventUpdates: eventTerms.getUpdates(),
          requestLink: () =>
            payer.requestLink(order.id, { receiptEmail: !profile && receivers.length ? receivers : undefined }),
          onUpdateFailed: ({ code, options }) => showToast(t(`errors:${code}`, options), 'error'),
        }),
      );
    },
    readOrder: orderId ? () => dispatch(getOrderDetails(orderId)) : undefined,
    onEnd: (parameters) => {
      navigate(order?.serviceItems.length ? 'ServicesBookingSuccess' : 'Receipt', getResultParams(parameters));
      // Only the server can end the cart for good, whatever the bank's page says.
      if (orderId) void dispatch(validateCartOrder(orderId));
    },
  });

  const { endCart } = payment;
  const leadToResult = useEffectEvent(() => order && endCart());
  useEffect(() => {
    if (!cart) leadToResult();
  }, [cart]);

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
    loading,
    payer,
    payment,
    confirm: () => {
      if (payer.isReady) void payment.pay();
    },
    alternative,
    immediacy,
    chooseImmediacy,
    openValueCards: () => navigate('OrderValueCards'),
    returnHome,
  };
}
