import { useCallback, useState } from 'react';
import { getEventOffersCustomers } from '@/features/accounts/store/customer/operations';
import { getPriceForEvent } from '@/features/commerce/store/products/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useLoad } from '@/foundation/store/useLoad';
import { useSetting } from '@/foundation/store/useSetting';
import { useRedrawAt } from '@/foundation/util/useRerenderAt';
import { getBookingNotice, getOffersForEvent, isWithinBookingPeriod } from '../../rules/eventBooking';
import { useBookingConsent } from '../../useBookingConsent';

export function useEventDetails() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const { selectedEvent, image, selectedBusinessUnit, webCategoryId } = useRouteParams('EventDetails');
  const customerId = useAppSelector((state) => state.auth.customerId);
  // A reload of the list brings the places that are left by now.
  const event = useAppSelector(
    (state) => state.events.eventsList.find(({ id }) => id === selectedEvent?.id) ?? selectedEvent,
  );
  const consent = useAppSelector(
    ({ events }) => events.eventProducts.find(({ id }) => id === event?.eventProduct?.id)?.requireConsentToBook,
  );
  const offers = useAppSelector((state) => state.customer.eventsOfferList);
  const areOffersLoading = useAppSelector((state) => state.customer.isEventOffersLoading);
  const haveOffersFailed = useAppSelector((state) => state.customer.eventsOffersError !== null);
  const priceForAll = useAppSelector((state) => state.products.eventPrice);
  const isPriceLoading = useAppSelector((state) => state.products.isLoadingEventPrice);
  const { getFormattedPrice } = useCurrencyFormatter();
  const allowsOthers = Boolean(useSetting('allowSetParticipantsForEvent', selectedEvent?.businessUnit?.id));
  const [isGuestAsked, setIsGuestAsked] = useState(false);
  const { isConsentTicked, setIsConsentTicked, saveConsent } = useBookingConsent(consent);

  const placesLeft = event?.slots?.leftToBook ?? 0;
  const [choice, setChoice] = useState({ participants: 1, placesLeft });
  const participants = Math.min(placesLeft, choice.placesLeft === placesLeft ? choice.participants : 1);

  const eventId = event?.id;
  const productId = event?.eventProduct?.id;
  const facilityId = event?.businessUnit?.id;
  const { hasFailed, reload } = useLoad(
    useCallback(
      () =>
        participants && eventId && productId && facilityId
          ? dispatch(getPriceForEvent(productId, eventId, facilityId, customerId, participants))
          : undefined,
      [dispatch, participants, eventId, productId, facilityId, customerId],
    ),
  );

  const price = participants > 0 ? priceForAll : event?.price;
  useRedrawAt(event?.bookingPeriod?.start);
  const isBookable = Boolean(event && isWithinBookingPeriod(event));
  const hasOffers = Boolean(event && getOffersForEvent(offers, event).length > 0);
  const isOfferUnknown = !hasOffers && (areOffersLoading || haveOffersFailed);

  return {
    event,
    image,
    facilityName: selectedBusinessUnit?.name ?? '',
    facilityId: selectedBusinessUnit?.id,
    placesLeft,
    participants,
    chooseParticipants: (wanted: number) => setChoice({ participants: wanted, placesLeft }),
    allowsOthers,
    isBookable,
    notice: getBookingNotice({ allowsOthers, isBookable, hasOffers: isOfferUnknown ? undefined : hasOffers }),
    /** Whether the member may book before the others is not known, and matters. */
    haveOffersFailed: !isBookable && !hasOffers && haveOffersFailed,
    loadOffers: () => customerId && void dispatch(getEventOffersCustomers(customerId)),
    price: price ? getFormattedPrice(price) : '',
    isPriceLoading: isPriceLoading === true,
    isPriceMissing: hasFailed,
    loadPrice: reload,
    consent,
    isConsentTicked,
    setIsConsentTicked,
    canGoOn: participants > 0 && (isBookable || hasOffers) && isConsentTicked,
    goOn: () => {
      if (!event) return;
      if (!customerId) {
        setIsGuestAsked(true);
        return;
      }
      saveConsent();
      navigate('BookEvent', {
        selectedNumberOfParticipants: participants,
        updatedSelectedEvent: event,
        selectedBusinessUnit,
        publishedButNotYetBookableEvent: !isBookable,
        webCategoryId,
      });
    },
    openBookingInformation: () =>
      selectedBusinessUnit && navigate('InfoDetail', { businessUnitId: selectedBusinessUnit.id }),
    goBack,
    isGuestAsked,
    closeGuestDialog: () => setIsGuestAsked(false),
    createAccount: () => {
      setIsGuestAsked(false);
      navigate('CreateAccount');
    },
    logIn: () => {
      setIsGuestAsked(false);
      dispatch(updateGuestUserAction(false));
    },
  };
}
