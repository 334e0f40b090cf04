import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { getServiceBookings } from '@/features/classes/store/bookings/operations';
import { resetCart } from '@/features/commerce/store/orders/actions';
import { getOrderDetails } from '@/features/commerce/store/orders/operations';
import type { ServiceOrderItem } from '@/foundation/models/records';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { noteInCalendar } from '@/foundation/util/addToPhoneCalendar';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getBookedPlace } from '../../rules/getBookingLocation';

const stay = () => undefined;

export function useServicesBookingSuccess() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const { receiptID = '', orderID = '', error, payLater } = useRouteParams('ServicesBookingSuccess');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isLoading = useAppSelector((state) => state.orders.isOrderDetailsLoading);
  const bookings = useAppSelector((state) => state.bookings.services);
  // The slice may still hold the order that was looked at before.
  const order = useAppSelector(({ orders }) =>
    orders.orderDetails?.id === Number(orderID) ? orders.orderDetails : null,
  );
  const [isDialogOpen, setIsDialogOpen] = useState(Boolean(error || receiptID || orderID));
  const [savedItems, setSavedItems] = useState<number[]>([]);

  const loadOrder = useCallback(() => {
    if (orderID) void dispatch(getOrderDetails(Number(orderID)));
  }, [dispatch, orderID]);
  // Before anything is drawn, so that what is about to load does not look like a failure.
  useLayoutEffect(loadOrder, [loadOrder]);
  useEffect(() => {
    if (customerId) void dispatch(getServiceBookings(customerId));
  }, [dispatch, customerId]);

  useHardwareBack(stay);

  const closeDialog = () => setIsDialogOpen(false);
  return {
    isRefused: Boolean(error),
    isPaidLater: Boolean(payLater),
    isLoading: !order && isLoading === true,
    canLoadOrder: orderID !== '',
    loadOrder,
    items: order?.serviceItems,
    savedItems,
    getPlace: (item: ServiceOrderItem) => getBookedPlace(item, order?.businessUnit?.name, bookings),
    addToCalendar: async ({ id, product, duration }: ServiceOrderItem) => {
      try {
        if ((await noteInCalendar(product.name, duration)) === 'saved') setSavedItems((saved) => [...saved, id]);
      } catch {
        // The member keeps the calendar closed to the app, and knows that.
      }
    },
    openReceipt: () => navigate('Receipt', { receiptID, orderID, error, payLater, modalDisplayed: true }),
    leave: () => {
      returnHome();
      dispatch(resetCart());
    },
    isDialogOpen,
    closeDialog,
    payAgain: () => {
      closeDialog();
      goBack();
    },
    giveUp: () => {
      closeDialog();
      returnHome();
    },
  };
}
