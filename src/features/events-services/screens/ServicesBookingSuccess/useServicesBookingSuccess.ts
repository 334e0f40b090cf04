import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { getServiceBookings } from '@/features/classes/store/bookings/operations';
import { resetCart } from '@/features/commerce/store/orders/actions';
import { getOrderDetails } from '@/features/commerce/store/orders/operations';
import type { ServiceOrderItem } from '@/foundation/models/records';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { addToPhoneCalendar } from '@/foundation/util/addToPhoneCalendar';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getBookingLocation } from '../../rules/getBookingLocation';

/** The phone's back button does nothing here. The member leaves the page with one of its own buttons. */
const ignoreBack = () => undefined;

export function useServicesBookingSuccess() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const { receiptID = '', orderID = '', error, payLater } = useRouteParams('ServicesBookingSuccess');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isLoading = useAppSelector((state) => state.orders.isOrderDetailsLoading);
  const bookings = useAppSelector((state) => state.bookings.services);
  // Ignores any other order that the member has opened before, because the store may still contain it.
  const order = useAppSelector(({ orders }) =>
    orders.orderDetails?.id === Number(orderID) ? orders.orderDetails : null,
  );
  const [isDialogOpen, setIsDialogOpen] = useState(Boolean(error || receiptID || orderID));
  const [itemIdsInCalendar, setItemIdsInCalendar] = useState<number[]>([]);

  const loadOrder = useCallback(() => {
    if (orderID) void dispatch(getOrderDetails(Number(orderID)));
  }, [dispatch, orderID]);
  // A layout effect, because the page would otherwise show an error until loading starts.
  useLayoutEffect(loadOrder, [loadOrder]);
  useEffect(() => {
    if (customerId) void dispatch(getServiceBookings(customerId));
  }, [dispatch, customerId]);

  useHardwareBack(ignoreBack);

  const closeDialog = () => setIsDialogOpen(false);
  return {
    hasPurchaseFailed: Boolean(error),
    isPaidLater: Boolean(payLater),
    isLoading: !order && isLoading === true,
    canLoadOrder: orderID !== '',
    loadOrder,
    items: order?.serviceItems,
    itemIdsInCalendar,
    getLocation: (item: ServiceOrderItem) => getBookingLocation(item, order?.businessUnit?.name, bookings),
    addToCalendar: async ({ id, product, duration }: ServiceOrderItem) => {
      try {
        if ((await addToPhoneCalendar(product.name, duration)) === 'saved')
          setItemIdsInCalendar((itemIds) => [...itemIds, id]);
      } catch {
        // Shows no error, because the member has usually denied access to the calendar on purpose.
      }
    },
    openReceipt: () => navigate('Receipt', { receiptID, orderID, error, payLater, modalDisplayed: true }),
    leaveAndClearCart: () => {
      returnHome();
      dispatch(resetCart());
    },
    isDialogOpen,
    closeDialog,
    retryPayment: () => {
      closeDialog();
      goBack();
    },
    leaveAfterFailure: () => {
      closeDialog();
      returnHome();
    },
  };
}
