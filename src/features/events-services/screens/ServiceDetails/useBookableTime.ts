import { useEffect, useLayoutEffect, useState } from 'react';
import { clearCreateOrderErrors, resetValueCardModals } from '@/features/commerce/store/orders/actions';
import { createANewOrderWithServicesForCart } from '@/features/commerce/store/orders/cartOperations';
import { resetResourcePrices } from '@/features/commerce/store/products/actions';
import { getServiceProductPrice } from '@/features/commerce/store/products/operations';
import type { BookableTime } from '@/features/commerce/store/services/actions';
import { searchServicesAgain } from '@/features/commerce/store/services/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useHasLeftPage } from '@/foundation/util/useHasLeftPage';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { getMaxQuantity, getPricedResourceId } from '../../rules/slotResources';
import { useBookingConsent } from '../../useBookingConsent';
import { useServiceProduct } from './useServiceProduct';

export function useBookableTime(time: BookableTime) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { goBack, navigate } = useAppNavigation();
  const {
    facilityId,
    facilityName = '',
    serviceListWebCategoryId: webCategoryId,
    serviceListWebCategoryName: name,
  } = useRouteParams('ServiceDetails');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const customerType = useAppSelector((state) => state.customer.customerProfile?.customerType?.id);
  const listedProduct = useAppSelector((state) =>
    state.services.serviceProducts.find(({ id }) => id === time.serviceId),
  );
  const resourceLabel = useAppSelector((state) => state.products.mainServiceResourceRequirement?.label);
  const loadedPrice = useAppSelector((state) => state.products.serviceProductPrice[0]?.incVat);
  const isPriceLoading = useAppSelector((state) => state.products.serviceProductPriceLoading);
  const details = useServiceProduct(time.serviceId, facilityId);
  const consent = details.product?.requireConsentToBook;
  const { isConsentTicked, setIsConsentTicked, saveConsent } = useBookingConsent(consent);

  const { selectableResources: resources = [], capacity = [], availableSlots } = time;
  const [selectedResourceId, setSelectedResourceId] = useState(resources[0]?.id);
  const [quantity, setQuantity] = useState(1);
  const hasLeftPage = useHasLeftPage();
  const [isBooking, setIsBooking] = useState(false);
  const [visibleDialog, setVisibleDialog] = useState<'ADDED' | 'GUEST' | null>(null);

  const { serviceId } = time;
  const { start } = time.duration;
  // Prices are requested for a coach or court. If there is none, this is undefined, and the price in the list applies.
  const pricedResourceId = resources.length > 0 && capacity.length > 0 ? getPricedResourceId(time) : undefined;
  // A layout effect, because the store may still hold the price of another time, which must not be rendered.
  useLayoutEffect(() => {
    if (facilityId && pricedResourceId)
      void dispatch(getServiceProductPrice(serviceId, facilityId, start, customerId, pricedResourceId, quantity));
  }, [dispatch, serviceId, facilityId, start, customerId, pricedResourceId, quantity]);
  useEffect(
    () => () => {
      dispatch(resetResourcePrices());
      dispatch(resetValueCardModals()); // added services set the same flag as value cards
    },
    [dispatch],
  );

  const addToCart = async () => {
    if (!facilityId) return;
    // Guests can use the cart, but only members can give consent.
    if (consent && !customerId) {
      setVisibleDialog('GUEST');
      return;
    }
    saveConsent();
    const { error } = await dispatch(
      createANewOrderWithServicesForCart(
        customerId,
        customerType,
        facilityId,
        serviceId,
        start,
        selectedResourceId,
        capacity.length > 0 ? quantity : undefined,
      ),
    );
    // Reloads the list even after an error, because somebody else may have booked this time.
    dispatch(searchServicesAgain());
    if (!error) {
      if (hasLeftPage()) showToast(t('common:itemAddedToCart'), 'success');
      else setVisibleDialog('ADDED');
      return;
    }
    showToast(t(`errors:${error.code}`, error.options), 'error');
    dispatch(clearCreateOrderErrors());
  };
  const book = useIgnoreWhileRunning(async () => {
    setIsBooking(true);
    await addToCart().finally(() => setIsBooking(false));
  });

  const singlePlacePrice = time.price ?? details.product?.price;
  const closeDialog = () => setVisibleDialog(null);
  return {
    ...details,
    /** Until the details have loaded, uses the product from the list, which already has the image. */
    product: details.product ?? listedProduct ?? null,
    facilityId,
    facilityName,
    /** The places left with the selected coach or court or, if that is unknown, the places left at this time. */
    placesLeft:
      capacity.find(({ resourceId }) => resourceId === selectedResourceId)?.availableCapacity ?? availableSlots,
    /** `loadedPrice` is for the selected quantity, but `singlePlacePrice` is only right for one place. */
    price: (pricedResourceId && loadedPrice) || (quantity === 1 ? singlePlacePrice : undefined),
    isPriceLoading: Boolean(pricedResourceId) && isPriceLoading,
    resources,
    resourceLabel: resourceLabel ? `${t('services:select')} ${resourceLabel}` : t('services:selectResource'),
    selectedResourceId,
    selectResource: (id: number) => {
      setSelectedResourceId(id);
      setQuantity(1);
    },
    /** 0 if no quantity can be selected, because the capacity of the coaches or courts is unknown. */
    maxQuantity: capacity.length > 0 ? getMaxQuantity(time, selectedResourceId) : 0,
    quantity,
    setQuantity,
    consent,
    isConsentTicked,
    setIsConsentTicked,
    isBooking,
    canBook: Boolean(details.product) && isConsentTicked && !isBooking,
    book: () => void book(),
    visibleDialog,
    closeDialog,
    bookMore: () => {
      closeDialog();
      goBack();
    },
    goToCart: () => {
      closeDialog();
      navigate('Cart', {
        navigateBackTo: 'SERVICE_LIST',
        navigationPropsForNavigateBackToScreen: { webCategoryId, name, facilityId, facilityName },
      });
    },
  };
}
