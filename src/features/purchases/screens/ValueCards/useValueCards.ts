import { useCallback, useEffect, useState } from 'react';
import { resetValueCardModals } from '@/features/commerce/store/orders/actions';
import { getValueCardProductsInAWebCategory } from '@/features/commerce/store/products/operations';
import type { ValueCardProduct } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useValueCardPurchase } from '../../components/PurchaseDialogs/useValueCardPurchase';
import type { FacilitySelectionInfo } from '../../store/valueCards/actions';
import { useCurrencyOfFacility } from '../../useCurrencyOfFacility';

/** The value cards for sale at a facility. `products` is undefined if they could not be loaded. */
type Offer = { facilityInfo: FacilitySelectionInfo; products?: ValueCardProduct[] };

/** Loads the value cards for sale at the facility that the buyer has selected, and provides the dialogs for buying
 * them. */
export function useValueCards() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const facilityInfo = useAppSelector((state) => state.valueCards.selectedFacilityInfo);
  const customerType = useAppSelector((state) => state.customer.customerProfile?.customerType?.id);
  const [loadedOffer, setLoadedOffer] = useState<Offer | null>(null);
  const purchase = useValueCardPurchase(facilityInfo?.facilityId, customerType);

  const load = useCallback(async () => {
    if (!facilityInfo?.webCategoryId) return;
    setLoadedOffer(null);
    const { result } = await dispatch(
      getValueCardProductsInAWebCategory(facilityInfo.webCategoryId, facilityInfo.facilityId),
    );
    setLoadedOffer({ facilityInfo, products: result }); // `result` is undefined if the request failed
  }, [dispatch, facilityInfo]);
  useEffect(() => {
    void load();
  }, [load]);

  /** Null until the request for the selected facility's value cards has succeeded or failed. `loadedOffer` may still
   * belong to another facility. */
  const currentOffer = loadedOffer?.facilityInfo === facilityInfo ? loadedOffer : null;
  const isLoading = Boolean(facilityInfo?.webCategoryId) && !currentOffer;
  return {
    purchase,
    categoryName: useAppSelector((state) => state.webCategories.webCategory?.name),
    isLoading,
    hasFailed: Boolean(currentOffer && !currentOffer.products),
    load,
    currency: useCurrencyOfFacility(facilityInfo?.facilityId),
    products: currentOffer?.products ?? [],
    addedToCart: useAppSelector((state) => state.orders.isValueCardAdded),
    hasValueCardInCart: useAppSelector((state) => Boolean(state.orders.cartDetails?.valueCardItems?.length)),
    openDetails: (valueCard: ValueCardProduct) => {
      dispatch(resetValueCardModals()); // resets `isValueCardAdded`
      if (facilityInfo) navigate('ValueCardDetailScreen', { valueCard, businessUnitId: facilityInfo.facilityId });
    },
  };
}
