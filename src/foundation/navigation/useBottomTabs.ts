import { useEffect, useRef, useState } from 'react';
import { fetchCustomerProfile } from '@/features/accounts/store/customer/operations';
import { getGroupActivityBookings, getServiceBookings } from '@/features/classes/store/bookings/operations';
import { resetFilter, triggerClassTab } from '@/features/classes/store/groupActivities/actions';
import { getAllGroupActivityProducts } from '@/features/classes/store/groupActivities/operations';
import { selectOrderForCart } from '@/features/commerce/store/orders/selectors';
import { useCustomerDevice } from '@/features/explore/entrance/useCustomerDevice';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { afterDrawing } from '../util/afterNextFrame';
import { logProblem } from '../util/log';
import { getNavigationArgsForClassesPage } from './getNavigationArgsForClassesPage';
import { getFirstTab, tabs } from './tabs';
import { useAppNavigation } from './useAppNavigation';

/** What the tab bar knows and does, and the loads that its tabs share. */
export const useBottomTabs = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const bookingCount = useAppSelector(({ bookings }) => bookings.groupActivities.length + bookings.services.length);
  const cartId = useAppSelector((state) => selectOrderForCart(state)?.id);
  const isFiltered = useAppSelector((state) => state.groupActivities.isFiltered);
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const hasClasses = useAppSelector((state) =>
    state.webCategories.webCategories.some(({ productType }) => productType === 'GROUP_ACTIVITY'),
  );
  const isDevicesFetchedSuccess = useAppSelector((state) => state.customer.isDevicesFetchedSuccess);
  const { addDevice } = useCustomerDevice();
  const [firstTab] = useState(
    useAppSelector(({ bookings }) => getFirstTab([...bookings.groupActivities, ...bookings.services])),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: other facilities or another member see other products
  useEffect(
    () =>
      afterDrawing(() => {
        void dispatch(getAllGroupActivityProducts());
        if (customerId) void dispatch(fetchCustomerProfile(customerId));
      }),
    [dispatch, facilities, customerId],
  );

  // Every load of the list: it says whether the club knows this phone, and by which push token.
  useEffect(() => {
    if (isDevicesFetchedSuccess)
      addDevice().catch((error: unknown) => logProblem('This phone was not registered:', error));
  }, [isDevicesFetchedSuccess, addDevice]);

  // What was in a cart that has ended may be booked now.
  const lastCartId = useRef(cartId);
  useEffect(() => {
    if (customerId && lastCartId.current && !cartId) {
      void dispatch(getGroupActivityBookings(customerId));
      void dispatch(getServiceBookings(customerId));
    }
    lastCartId.current = cartId;
  }, [dispatch, customerId, cartId]);

  const openClasses = () => {
    const [screen, params] = getNavigationArgsForClassesPage();
    navigate('BottomTab', { screen, params });
    dispatch(isFiltered ? triggerClassTab() : resetFilter());
  };

  return {
    firstTab,
    shownTabs: tabs.filter(({ name }) => name !== 'ClassesStack' || hasClasses),
    bookingCount,
    openClasses,
  };
};
