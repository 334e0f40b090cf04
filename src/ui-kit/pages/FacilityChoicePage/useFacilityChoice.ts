import { useEffect, useState } from 'react';
import { getSpecificWebCategory } from '@/features/explore/store/webCategories/operations';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';

/** Provides the data that `FacilityChoicePage` shows, and the facility that is selected there. `cartFacility` is the
 * facility of the products in the cart. It is missing if the cart is empty. */
export function useFacilityChoice(webCategoryId: number | undefined) {
  const dispatch = useAppDispatch();
  const [selectedFacility, setSelectedFacility] = useState<FacilityChoice | null>(null);
  const category = useAppSelector((state) => state.webCategories.webCategory);
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const cart = useAppSelector((state) => state.orders.cartDetails);

  useEffect(() => {
    if (webCategoryId) void dispatch(getSpecificWebCategory(webCategoryId));
  }, [dispatch, webCategoryId]);

  const isCartEmpty = new VyrOrder(cart).isItemsForCartEmpty();
  return {
    selectedFacility,
    setSelectedFacility,
    category: category?.id === webCategoryId ? category : null, // the store may still hold another page's category
    facilities,
    cart,
    cartFacility: isCartEmpty ? null : facilities?.find(({ id }) => id === cart?.businessUnit?.id),
  };
}
