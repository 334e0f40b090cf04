import { useCallback, useEffect, useLayoutEffect } from 'react';
import { clearServiceData } from '@/features/commerce/store/products/actions';
import { getServiceDetails } from '@/features/commerce/store/products/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Loads the details of a service when a page opens, and removes them from the store when it closes. */
export function useServiceProduct(serviceId: number | undefined, businessUnitId: number | undefined) {
  const dispatch = useAppDispatch();
  const product = useAppSelector(({ products: { serviceDetails } }) =>
    serviceDetails?.id === serviceId ? serviceDetails : null,
  );
  const isLoading = useAppSelector((state) => state.products.isLoading);

  const load = useCallback(() => {
    if (serviceId && businessUnitId) void dispatch(getServiceDetails(serviceId, businessUnitId));
  }, [dispatch, serviceId, businessUnitId]);
  // A layout effect, because the page would otherwise show an error until loading starts.
  useLayoutEffect(load, [load]);
  useEffect(
    () => () => {
      dispatch(clearServiceData());
    },
    [dispatch],
  );

  return { product, hasFailed: !product && !isLoading, load };
}
