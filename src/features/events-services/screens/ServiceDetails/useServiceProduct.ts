import { useCallback, useEffect, useLayoutEffect } from 'react';
import { clearServiceData } from '@/features/commerce/store/products/actions';
import { getServiceDetails } from '@/features/commerce/store/products/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** What the club says about a service. */
export function useServiceProduct(serviceId: number | undefined, businessUnitId: number | undefined) {
  const dispatch = useAppDispatch();
  const product = useAppSelector(({ products: { serviceDetails } }) =>
    serviceDetails?.id === serviceId ? serviceDetails : null,
  );
  const isLoading = useAppSelector((state) => state.products.isLoading);

  const load = useCallback(() => {
    if (serviceId && businessUnitId) void dispatch(getServiceDetails(serviceId, businessUnitId));
  }, [dispatch, serviceId, businessUnitId]);
  // Before anything is drawn, so that what is about to load does not look like a failure.
  useLayoutEffect(load, [load]);
  useEffect(
    () => () => {
      dispatch(clearServiceData());
    },
    [dispatch],
  );

  return { product, hasFailed: !product && !isLoading, load };
}
