import { useCallback, useEffect, useMemo, useState } from 'react';
import { fetchCustomerProfile, getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useOnVisit } from '@/foundation/util/useOnVisit';
import { getValidValueCardsForProduct } from '../../rules/valueCards';
import { clearSelectedGroupActivity } from '../../store/groupActivities/actions';
import { getGroupActivity, getGroupActivityForGuest } from '../../store/groupActivities/operations';

/** The class of this page and all that decides what the member can do with it. */
export function useClassDetails() {
  const dispatch = useAppDispatch();
  const { groupActivityId = 0, businessUnitId = 0 } = useRouteParams('GroupActivityDetails');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isOpen = useAppSelector((state) => state.groupActivities.selectedGroupActivityId === groupActivityId);
  const groupActivity = useAppSelector((state) => state.groupActivities.selectedGroupActivity);
  const product = useAppSelector((state) => state.groupActivities.selectedGroupActivityProduct);
  const booking = useAppSelector((state) => state.groupActivities.currentBooking);
  const isLoading = useAppSelector((state) => state.groupActivities.isSelectedLoading !== false);
  const error = useAppSelector((state) => state.groupActivities.selectedGroupActivityError);
  const valueCards = useAppSelector((state) => state.customer.valueCards);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const load = useCallback(
    (noCache = false) =>
      dispatch(
        customerId
          ? getGroupActivity(customerId, businessUnitId, groupActivityId, noCache)
          : getGroupActivityForGuest(businessUnitId, groupActivityId, noCache),
      ),
    [dispatch, customerId, businessUnitId, groupActivityId],
  );
  // Also on the way back: the class may have been booked on the page that lay above.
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
  useEffect(() => {
    if (!customerId) return;
    void dispatch(fetchCustomerProfile(customerId));
    void dispatch(getCustomerValueCards(customerId));
  }, [dispatch, customerId]);

  const refresh = async () => {
    setIsRefreshing(true);
    if (customerId) void dispatch(fetchCustomerProfile(customerId));
    await load(true);
    setIsRefreshing(false);
  };

  const productId = groupActivity?.groupActivityProduct?.id;
  return {
    groupActivityId,
    businessUnitId,
    customerId,
    details: isOpen && groupActivity && product ? { groupActivity, product } : null,
    booking: isOpen ? booking : null,
    validValueCards: useMemo(() => getValidValueCardsForProduct(valueCards, productId), [valueCards, productId]),
    isLoading: isLoading || !isOpen,
    error: isOpen ? error : null,
    /** Asks the club itself, past whatever lies on the way. */
    reload: () => load(true),
    isRefreshing,
    refresh,
  };
}
export type ClassDetails = ReturnType<typeof useClassDetails>;
