import { useCallback, useEffect, useState } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { clearGroupActivityForDetailPage } from '@/features/classes/store/groupActivities/actions';
import { getGroupActivityForDetailsPage } from '@/features/classes/store/groupActivities/operations';
import { getValueCardProducts } from '@/features/commerce/store/products/operations';
import type { GroupActivity } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useCustomerValueCards } from '../../useCustomerValueCards';

/** Finds the member's cards that can pay for the class. */
export function useClassToPay(groupActivity?: GroupActivity) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const homeUnitId = useAppSelector((state) => state.customer.customerProfile?.businessUnit?.id);
  const isLoadingCards = useAppSelector((state) => Boolean(state.customer.isValueCardsLoading));
  const haveCardsFailed = useAppSelector((state) => state.customer.valueCardsError !== null);
  const cards = useCustomerValueCards();
  const mustBeValid = Boolean(useSetting('hideInvalidValueCards', homeUnitId));
  /** Null until the class is there, 0 when it could not be loaded. */
  const [productId, setProductId] = useState<number | null>(null);
  const classId = groupActivity?.id;
  const unitId = groupActivity?.businessUnit.id;

  const loadClass = useCallback(async () => {
    if (!classId || !unitId || !customerId) return;
    const { result } = await dispatch(getGroupActivityForDetailsPage(unitId, classId, customerId));
    setProductId(result?.product.id ?? 0);
  }, [dispatch, classId, unitId, customerId]);

  useEffect(() => {
    void loadClass();
    return () => {
      dispatch(clearGroupActivityForDetailPage());
    };
  }, [dispatch, loadClass]);
  useEffect(() => {
    void dispatch(getValueCardProducts());
  }, [dispatch]);

  const usableCards = cards.filter((card) => card.canPayForProductUsingAUnit(productId ?? 0, mustBeValid));
  return {
    customerId,
    homeUnitId,
    usableCards,
    /** Cards that are there already can be chosen while they load again. */
    isLoading: usableCards.length === 0 && (productId === null || isLoadingCards),
    hasFailed: productId === 0 || (haveCardsFailed && cards.length === 0),
    loadAgain: () => {
      setProductId(null);
      void loadClass();
      if (customerId) void dispatch(getCustomerValueCards(customerId));
    },
  };
}
