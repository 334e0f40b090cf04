import { useEffect, useLayoutEffect, useState } from 'react';
import { clearCreateOrderErrors, resetValueCardModals } from '@/features/commerce/store/orders/actions';
import { createANewOrderWithServicesForCart } from '@/features/commerce/store/orders/cartOperations';
import { resetResourcePrices } from '@/features/commerce/store/products/actions';
import { getServiceProductPrice } from '@/features/commerce/store/products/operations';
import type { FreeTime } from '@/features/commerce/store/services/actions';
import { searchServicesAgain } from '@/features/commerce/store/services/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useIsLeft } from '@/foundation/util/useHasLeftPage';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { getMostPlaces, getPricedResource } from '../../rules/slotResources';
import { useBookingConsent } from '../../useBookingConsent';
import { useServiceProduct } from './useServiceProduct';

export function useFreeTime(time: FreeTime) {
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
  const listed = useAppSelector((state) => state.services.serviceProducts.find(({ id }) => id === time.serviceId));
  const resourceLabel = useAppSelector((state) => state.products.mainServiceResourceRequirement?.label);
  const pricedAt = useAppSelector((state) => state.products.serviceProductPrice[0]?.incVat);
  const isPriceLoading = useAppSelector((state) => state.products.serviceProductPriceLoading);
  const details = useServiceProduct(time.serviceId, facilityId);
  const consent = details.product?.requireConsentToBook;
  const { isConsentTicked, setIsConsentTicked, saveConsent } = useBookingConsent(consent);

  const { selectableResources: resources = [], capacity = [], availableSlots } = time;
  const [chosenResource, setChosenResource] = useState(resources[0]?.id);
  const [quantity, setQuantity] = useState(1);
  const isLeft = useIsLeft();
  const [isBooking, setIsBooking] = useState(false);
  const [openDialog, setOpenDialog] = useState<'ADDED' | 'GUEST' | null>(null);

  const { serviceId } = time;
  const { start } = time.duration;
  const pricedResource = resources.length > 0 && capacity.length > 0 ? getPricedResource(time) : undefined;
  // Before anything is drawn: the state may still hold the price of another time.
  useLayoutEffect(() => {
    if (facilityId && pricedResource)
      void dispatch(getServiceProductPrice(serviceId, facilityId, start, customerId, pricedResource, quantity));
  }, [dispatch, serviceId, facilityId, start, customerId, pricedResource, quantity]);
  useEffect(
    () => () => {
      dispatch(resetResourcePrices());
      dispatch(resetValueCardModals());
    },
    [dispatch],
  );

  const addToCart = async () => {
    if (!facilityId) return;
    if (consent && !customerId) {
      setOpenDialog('GUEST');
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
        chosenResource,
        capacity.length > 0 ? quantity : undefined,
      ),
    );
    // The place is taken now, by the member or by somebody who was faster: the list must not offer it again.
    dispatch(searchServicesAgain());
    if (!error) {
      if (isLeft()) showToast(t('common:itemAddedToCart'), 'success');
      else setOpenDialog('ADDED');
      return;
    }
    showToast(t(`errors:${error.code}`, error.options), 'error');
    dispatch(clearCreateOrderErrors());
  };
  const book = useOneAtATime(async () => {
    setIsBooking(true);
    await addToCart().finally(() => setIsBooking(false));
  });

  const closeDialog = () => setOpenDialog(null);
  return {
    ...details,
    /** The list knows the picture before the details are there. */
    product: details.product ?? listed ?? null,
    facilityId,
    facilityName,
    placesLeft: capacity.find(({ resourceId }) => resourceId === chosenResource)?.availableCapacity ?? availableSlots,
    /** The service tells the price of one place only. */
    price: (pricedResource && pricedAt) || (quantity === 1 ? (time.price ?? details.product?.price) : undefined),
    isPriceLoading: Boolean(pricedResource) && isPriceLoading,
    resources,
    resourceLabel: resourceLabel ? `${t('services:select')} ${resourceLabel}` : t('services:selectResource'),
    chosenResource,
    chooseResource: (id: number) => {
      setChosenResource(id);
      setQuantity(1);
    },
    mostPlaces: capacity.length > 0 ? getMostPlaces(time, chosenResource) : 0,
    quantity,
    setQuantity,
    consent,
    isConsentTicked,
    setIsConsentTicked,
    isBooking,
    canBook: Boolean(details.product) && isConsentTicked && !isBooking,
    book: () => void book(),
    openDialog,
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
