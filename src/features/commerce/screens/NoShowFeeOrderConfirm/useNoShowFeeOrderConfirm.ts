/*
 * Connects the no-show fee order in the store to the shared payment hooks. The order is created
 * elsewhere, so the ids derived from it may be missing at first, and loading, link request and
 * order fetch each check for them. A result leads to the receipt.
 */
import { useCallback } from 'react';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { getNavigationArgsForClassesPage } from '@/foundation/navigation/getNavigationArgsForClassesPage';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { getPaymentMethods } from '@/foundation/store/businessUnits/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useLoad } from '@/foundation/store/useLoad';
import { getResultParams } from '../../payment/getResultParams';
import { usePayer } from '../../payment/usePayer';
import { usePayment } from '../../payment/usePayment';
import { clarNoShowFeeOrderDetails } from '../../store/orders/actions';
import { getOrderDetails } from '../../store/orders/operations';

export function useNoShowFeeOrderConfirm() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const profile = useAppSelector(selectCustomerProfile);
  const order = useAppSelector((state) => state.orders.noShowFeeOrderDetails);
  const hasOrderFailed = useAppSelector((state) => state.orders.createNoShowFeeOrderFailed);
  const orderId = order?.id;
  const facilityId = order?.businessUnit.id;
  // Looks up the full facility by the order's facility id. The result is undefined while the order
  // or the list of facilities is missing.
  const facility = useAppSelector(({ businessUnits }) =>
    businessUnits.businessUnits?.find(({ id }) => id === facilityId),
  );

  // Methods are requested for this facility and this order, so both ids are needed. Until then the
  // loader returns an empty outcome.
  const loading = useLoad(
    useCallback(
      async () => (facilityId && orderId ? dispatch(getPaymentMethods(facilityId, orderId)) : {}),
      [dispatch, facilityId, orderId],
    ),
  );
  const payer = usePayer({ amountDue: order?.leftToPay.amount ?? 0, facility, mobilePhone: profile?.mobilePhone });
  const payment = usePayment({
    payableType: 'order',
    requestLink: async () => (orderId ? payer.requestLink(orderId) : undefined),
    fetchOrder: orderId ? () => dispatch(getOrderDetails(orderId)) : undefined,
    // The route parameter takes undefined but not null, hence `order ?? undefined`.
    // `isNoShowFeeOrder` tells the receipt which kind of order it shows.
    onResult: (parameters) =>
      navigate('Receipt', { ...getResultParams(parameters), orderDetails: order ?? undefined, isNoShowFeeOrder: true }),
  });

  return {
    profile,
    order,
    hasOrderFailed,
    loading,
    payer,
    payment,
    confirm: () => {
      if (payer.checkPhoneNumber()) void payment.pay();
    },
    // Goes back first and clears the order afterwards. Without an order the screen would switch to
    // its waiting page.
    leave: () => {
      goBack();
      dispatch(clarNoShowFeeOrderDetails());
    },
    // The classes page lies inside the tab navigator, so its name and parameters are passed as
    // nested ones.
    openClasses: () => {
      const [screen, params] = getNavigationArgsForClassesPage();
      navigate('BottomTab', { screen, params });
    },
  };
}
