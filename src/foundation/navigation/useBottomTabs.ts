import { useEffect, useRef, useState } from 'react';
import { fetchCustomerProfile } from '@/features/accounts/store/customer/operations';
import { getGroupActivityBookings, getServiceBookings } from '@/features/classes/store/bookings/operations';
import { resetFilter, triggerClassTab } from '@/features/classes/store/groupActivities/actions';
import { getAllGroupActivityProducts } from '@/features/classes/store/groupActivities/operations';
import { selectOrderForCart } from '@/features/commerce/store/orders/selectors';
import { useCustomerDevice } from '@/features/explore/entrance/useCustomerDevice';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { afterNextFrame } from '../util/afterNextFrame';
import { logProblem } from '../util/log';
import { getNavigationArgsForClassesPage } from './getNavigationArgsForClassesPage';
import { getFirstTab, tabs } from './tabs';
import { useAppNavigation } from './useAppNavigation';

/** Returns the data and callbacks of the tab bar, and loads the data that several tabs need. */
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
  // Chosen once, because later bookings must not change the tab that the navigator starts with.
  const [firstTab] = useState(
    useAppSelector(({ bookings }) => getFirstTab([...bookings.groupActivities, ...bookings.services])),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the products depend on the facilities and on the member
  useEffect(
    () =>
      afterNextFrame(() => {
        void dispatch(getAllGroupActivityProducts());
        if (customerId) void dispatch(fetchCustomerProfile(customerId));
      }),
    [dispatch, facilities, customerId],
  );

  // Adds this phone to the member's devices if it is missing, once the list of the devices has loaded.
  useEffect(() => {
    if (isDevicesFetchedSuccess)
      addDevice().catch((error: unknown) => logProblem('This phone was not registered:', error));
  }, [isDevicesFetchedSuccess, addDevice]);

  // Reloads the bookings when the cart is no longer open, because it might have been paid.
  const previousCartId = useRef(cartId);
  useEffect(() => {
    if (customerId && previousCartId.current && !cartId) {
      void dispatch(getGroupActivityBookings(customerId));
      void dispatch(getServiceBookings(customerId));
    }
    previousCartId.current = cartId;
  }, [dispatch, customerId, cartId]);

  /** Opens the schedule, and shows all classes again if it was filtered. */
  const openClasses = () => {
    const [screen, params] = getNavigationArgsForClassesPage();
    navigate('BottomTab', { screen, params });
    dispatch(isFiltered ? triggerClassTab() : resetFilter());
  };

  return {
    firstTab,
    visibleTabs: tabs.filter(({ name }) => name !== 'ClassesStack' || hasClasses),
    bookingCount,
    openClasses,
  };
};
