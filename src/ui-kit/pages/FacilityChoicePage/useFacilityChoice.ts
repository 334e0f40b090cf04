import { useEffect, useState } from 'react';
import { getSpecificWebCategory } from '@/features/explore/store/webCategories/operations';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';

export function useFacilityChoice(webCategoryId: number | undefined) {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<FacilityChoice | null>(null);
  const category = useAppSelector((state) => state.webCategories.webCategory);
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const cart = useAppSelector((state) => state.orders.cartDetails);

  useEffect(() => {
    if (webCategoryId) void dispatch(getSpecificWebCategory(webCategoryId));
  }, [dispatch, webCategoryId]);

  const isCartEmpty = new VyrOrder(cart).isItemsForCartEmpty();
  return {
    chosen,
    setChosen,
    category: category?.id === webCategoryId ? category : null,
    facilities,
    cart,
    facilityOfCart: isCartEmpty ? null : facilities?.find(({ id }) => id === cart?.businessUnit?.id),
  };
}
