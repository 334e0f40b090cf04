import { useCallback, useEffect, useState } from 'react';
import { resetValueCardModals } from '@/features/commerce/store/orders/actions';
import { getValueCardProductsInAWebCategory } from '@/features/commerce/store/products/operations';
import type { ValueCardProduct } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useValueCardPurchase } from '../../components/PurchaseDialogs/useValueCardPurchase';
import type { FacilitySelectionInfo } from '../../store/valueCards/actions';
import { useCurrencyOfFacility } from '../../useCurrencyOfFacility';

/** The products are missing when they could not be loaded. */
type Offer = { info: FacilitySelectionInfo; products?: ValueCardProduct[] };

export function useValueCards() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const info = useAppSelector((state) => state.valueCards.selectedFacilityInfo);
  const customerType = useAppSelector((state) => state.customer.customerProfile?.customerType?.id);
  const [offer, setOffer] = useState<Offer | null>(null);
  const purchase = useValueCardPurchase(info?.facilityId, customerType);

  const load = useCallback(async () => {
    if (!info?.webCategoryId) return;
    setOffer(null);
    const { result } = await dispatch(getValueCardProductsInAWebCategory(info.webCategoryId, info.facilityId));
    setOffer({ info, products: result });
  }, [dispatch, info]);
  useEffect(() => {
    void load();
  }, [load]);

  /** What is on sale elsewhere must not be bought here. */
  const ownOffer = offer?.info === info ? offer : null;
  const isLoading = Boolean(info?.webCategoryId) && !ownOffer;
  return {
    purchase,
    category: useAppSelector((state) => state.webCategories.webCategory?.name),
    isLoading,
    hasFailed: Boolean(ownOffer && !ownOffer.products),
    load,
    currency: useCurrencyOfFacility(info?.facilityId),
    products: ownOffer?.products ?? [],
    addedToCart: useAppSelector((state) => state.orders.isValueCardAdded),
    hasValueCardInCart: useAppSelector((state) => Boolean(state.orders.cartDetails?.valueCardItems?.length)),
    readMore: (valueCard: ValueCardProduct) => {
      dispatch(resetValueCardModals());
      if (info) navigate('ValueCardDetailScreen', { valueCard, businessUnitId: info.facilityId });
    },
  };
}
