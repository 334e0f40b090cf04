/*
 * Matches the class id of the route with the class that the store has selected, and returns the
 * class, booking and error only when the two ids are equal. A load takes the member or the guest
 * path, and its result is read from the store through the selectors, not from what `load` returns.
 * The member's profile and value cards have their own requests, and the product of the class
 * decides which cards count as valid. The selected class is cleared when the page unmounts.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { fetchCustomerProfile, getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useOnVisit } from '@/foundation/util/useOnVisit';
import { getValidValueCardsForProduct } from '../../rules/valueCards';
import { clearSelectedGroupActivity } from '../../store/groupActivities/actions';
import { getGroupActivity, getGroupActivityForGuest } from '../../store/groupActivities/operations';

/** Loads the class of the page, and the member's booking and value cards for it. */
export function useClassDetails() {
  const dispatch = useAppDispatch();
  const { groupActivityId = 0, businessUnitId = 0 } = useRouteParams('GroupActivityDetails');
  const customerId = useAppSelector((state) => state.auth.customerId);
  /** False as long as the store still contains another class. */
  const isSelected = useAppSelector((state) => state.groupActivities.selectedGroupActivityId === groupActivityId);
  const groupActivity = useAppSelector((state) => state.groupActivities.selectedGroupActivity);
  const product = useAppSelector((state) => state.groupActivities.selectedGroupActivityProduct);
  const booking = useAppSelector((state) => state.groupActivities.currentBooking);
  /** Also true before the first request, when the store contains null. */
  const isLoading = useAppSelector((state) => state.groupActivities.isSelectedLoading !== false);
  const error = useAppSelector((state) => state.groupActivities.selectedGroupActivityError);
  const valueCards = useAppSelector((state) => state.customer.valueCards);
  const [isRefreshing, setIsRefreshing] = useState(false);

  // A login changes `customerId` and so gives `load` a new identity, which moves it from the guest
  // request to the member's one. `noCache` is false for ordinary visits, while `reload` and
  // `refresh` pass true.
  const load = useCallback(
    (noCache = false) =>
      dispatch(
        customerId
          ? getGroupActivity(customerId, businessUnitId, groupActivityId, noCache)
          : getGroupActivityForGuest(businessUnitId, groupActivityId, noCache),
      ),
    [dispatch, customerId, businessUnitId, groupActivityId],
  );
  // Also reloads when the member returns from another page, because they may have booked the class there.
  useOnVisit(
    useCallback(() => {
      void load();
    }, [load]),
  );
  useEffect(
    () => () => {
      dispatch(clearSelectedGroupActivity());
    },
    [dispatch],
  );
  // A guest has no profile or value cards to fetch. The effect runs again when a customer id
  // appears.
  useEffect(() => {
    if (!customerId) return;
    void dispatch(fetchCustomerProfile(customerId));
    void dispatch(getCustomerValueCards(customerId));
  }, [dispatch, customerId]);

  // Only the class is awaited, so `isRefreshing` ends with that request even if the profile is
  // still on its way.
  const refresh = async () => {
    setIsRefreshing(true);
    if (customerId) void dispatch(fetchCustomerProfile(customerId));
    await load(true);
    setIsRefreshing(false);
  };

  // Undefined until a class with a product is in the store. The memo below then runs again with
  // the real id.
  const productId = groupActivity?.groupActivityProduct?.id;
  return {
    groupActivityId,
    businessUnitId,
    customerId,
    details: isSelected && groupActivity && product ? { groupActivity, product } : null,
    booking: isSelected ? booking : null,
    validValueCards: useMemo(() => getValidValueCardsForProduct(valueCards, productId), [valueCards, productId]),
    isLoading: isLoading || !isSelected,
    error: isSelected ? error : null,
    /** Loads the class again without using any cache. */
    reload: () => load(true),
    isRefreshing,
    refresh,
  };
}
export type ClassDetails = ReturnType<typeof useClassDetails>;
