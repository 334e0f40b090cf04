import { useCallback, useEffect, useState } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { clearGroupActivityForDetailPage } from '@/features/classes/store/groupActivities/actions';
import { getGroupActivityForDetailsPage } from '@/features/classes/store/groupActivities/operations';
import { getValueCardProducts } from '@/features/commerce/store/products/operations';
import type { GroupActivity } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useCustomerValueCards } from '../../useCustomerValueCards';

/** Loads a class, and finds the member's value cards that can pay for it. */
export function useCardsForClass(groupActivity?: GroupActivity) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const homeFacilityId = useAppSelector((state) => state.customer.customerProfile?.businessUnit?.id);
  const isLoadingCards = useAppSelector((state) => Boolean(state.customer.isValueCardsLoading));
  const haveCardsFailed = useAppSelector((state) => state.customer.valueCardsError !== null);
  const cards = useCustomerValueCards();
  const requireValid = Boolean(useSetting('hideInvalidValueCards', homeFacilityId));
  /** The product id of the class. Null until the class has loaded, 0 if it could not be loaded. */
  const [productId, setProductId] = useState<number | null>(null);
  const classId = groupActivity?.id;
  const facilityId = groupActivity?.businessUnit.id;

  const loadClass = useCallback(async () => {
    if (!classId || !facilityId || !customerId) return;
    const { result } = await dispatch(getGroupActivityForDetailsPage(facilityId, classId, customerId));
    setProductId(result?.product.id ?? 0);
  }, [dispatch, classId, facilityId, customerId]);

  useEffect(() => {
    void loadClass();
    return () => {
      dispatch(clearGroupActivityForDetailPage());
    };
  }, [dispatch, loadClass]);
  useEffect(() => {
    void dispatch(getValueCardProducts()); // for the images of the cards
  }, [dispatch]);

  // Empty until the class has loaded, because no card is valid for product 0.
  const usableCards = cards.filter((card) => card.canPayForProductUsingAUnit(productId ?? 0, requireValid));
  return {
    customerId,
    homeFacilityId,
    usableCards,
    /** False if there are already cards to choose from, even while they are being reloaded. */
    isLoading: usableCards.length === 0 && (productId === null || isLoadingCards),
    hasFailed: productId === 0 || (haveCardsFailed && cards.length === 0),
    reload: () => {
      setProductId(null);
      void loadClass();
      if (customerId) void dispatch(getCustomerValueCards(customerId));
    },
  };
}
