/*
 * Gathers the state of the event details page and decides whether the member may go on to booking.
 * The event comes from the store or the route, its free places limit the participant count, and
 * the count goes into the price request. Booking needs at least one participant, a ticked consent,
 * and either an open booking period or a priority offer for this event. `proceed` then stops
 * guests with a dialog and sends others to the booking page with the values chosen here.
 */
import { useCallback, useState } from 'react';
import { getEventOffersCustomers } from '@/features/accounts/store/customer/operations';
import { getPriceForEvent } from '@/features/commerce/store/products/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useLoad } from '@/foundation/store/useLoad';
import { useSetting } from '@/foundation/store/useSetting';
import { useRerenderAt } from '@/foundation/util/useRerenderAt';
import { getBookingNoticeKey, getOffersForEvent, isWithinBookingPeriod } from '../../rules/eventBooking';
import { useBookingConsent } from '../../useBookingConsent';

export function useEventDetails() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const { selectedEvent, image, selectedBusinessUnit, webCategoryId } = useRouteParams('EventDetails');
  const customerId = useAppSelector((state) => state.auth.customerId);
  // Prefers the event from the list in the store, because its free places are updated when the list reloads.
  const event = useAppSelector(
    (state) => state.events.eventsList.find(({ id }) => id === selectedEvent?.id) ?? selectedEvent,
  );
  // Undefined when the event's product isn't in the store or has no consent to ask for. The page
  // then leaves the consent box out.
  const consent = useAppSelector(
    ({ events }) => events.eventProducts.find(({ id }) => id === event?.eventProduct?.id)?.requireConsentToBook,
  );
  // The booking page filters this same list with `getOffersForEvent`, so both pages agree on which
  // offers count.
  const offers = useAppSelector((state) => state.customer.eventsOfferList);
  const areOffersLoading = useAppSelector((state) => state.customer.isEventOffersLoading);
  const haveOffersFailed = useAppSelector((state) => state.customer.eventsOffersError !== null);
  const totalPrice = useAppSelector((state) => state.products.eventPrice);
  const isPriceLoading = useAppSelector((state) => state.products.isLoadingEventPrice);
  const { getFormattedPrice } = useCurrencyFormatter();
  const canBookForOthers = Boolean(useSetting('allowSetParticipantsForEvent', selectedEvent?.businessUnit?.id));
  const [isGuestDialogOpen, setIsGuestDialogOpen] = useState(false);
  const { isConsentTicked, setIsConsentTicked, saveConsent } = useBookingConsent(consent);

  const placesLeft = event?.slots?.leftToBook ?? 0;
  // The selected number of participants is reset to 1 when the number of free places changes.
  const [selection, setSelection] = useState({ participantCount: 1, placesLeft });
  // If the member picks 4 of 6 places and a reload leaves 3, the stored `placesLeft` of 6 no
  // longer matches and the count falls back to 1. With no places left, `Math.min` makes it 0,
  // which blocks booking. The stored selection isn't erased, so the 4 returns if the places go
  // back to 6.
  const participantCount = Math.min(placesLeft, selection.placesLeft === placesLeft ? selection.participantCount : 1);

  // Plain ids are taken out of the event so that a reloaded event object with the same ids doesn't
  // change the callback below.
  const eventId = event?.id;
  const productId = event?.eventProduct?.id;
  // The price request uses the event's own business unit, while the `facilityId` returned to the
  // page is that of the unit from the route.
  const facilityId = event?.businessUnit?.id;
  // No price is requested while the count is 0 or an id is missing. A missing customer id doesn't
  // stop the request, so guests see a price too.
  const { hasFailed, reload } = useLoad(
    useCallback(
      () =>
        participantCount && eventId && productId && facilityId
          ? dispatch(getPriceForEvent(productId, eventId, facilityId, customerId, participantCount))
          : undefined,
      [dispatch, participantCount, eventId, productId, facilityId, customerId],
    ),
  );

  // With a count of 0 no total is requested, so the event's own price is shown instead.
  const price = participantCount > 0 ? totalPrice : event?.price;
  useRerenderAt(event?.bookingPeriod?.start); // enables the button as soon as the booking period begins
  const isBookingOpen = Boolean(event && isWithinBookingPeriod(event));
  const hasPriorityOffers = Boolean(event && getOffersForEvent(offers, event).length > 0);
  // An offer that is already in the store settles the question, even during a reload. Otherwise an
  // empty result may just mean that the offers haven't arrived, so the notice gets undefined
  // rather than false.
  const areOffersUnknown = !hasPriorityOffers && (areOffersLoading || haveOffersFailed);

  return {
    event,
    image,
    facilityName: selectedBusinessUnit?.name ?? '',
    facilityId: selectedBusinessUnit?.id,
    placesLeft,
    participantCount,
    // Stores the free places along with the count, because the count is valid only as long as that
    // number stays the same.
    selectParticipantCount: (count: number) => setSelection({ participantCount: count, placesLeft }),
    canBookForOthers,
    isBookingOpen,
    noticeKey: getBookingNoticeKey({
      canBookForOthers,
      isBookingOpen,
      hasPriorityOffers: areOffersUnknown ? undefined : hasPriorityOffers,
    }),
    /** True if the member needs a priority offer to book, but the offers failed to load. */
    showsOffersError: !isBookingOpen && !hasPriorityOffers && haveOffersFailed,
    loadOffers: () => customerId && void dispatch(getEventOffersCustomers(customerId)),
    price: price ? getFormattedPrice(price) : '',
    isPriceLoading: isPriceLoading === true,
    hasPriceFailed: hasFailed,
    loadPrice: reload,
    consent,
    isConsentTicked,
    setIsConsentTicked,
    canProceed: participantCount > 0 && (isBookingOpen || hasPriorityOffers) && isConsentTicked,
    // Guests are stopped before the consent is saved, so they leave nothing behind by pressing the
    // button. They have to press it again once they are logged in.
    proceed: () => {
      if (!event) return;
      if (!customerId) {
        setIsGuestDialogOpen(true);
        return;
      }
      saveConsent();
      navigate('BookEvent', {
        selectedNumberOfParticipants: participantCount,
        updatedSelectedEvent: event,
        selectedBusinessUnit,
        publishedButNotYetBookableEvent: !isBookingOpen, // also true after the booking period, despite the name
        webCategoryId,
      });
    },
    openBookingInformation: () =>
      selectedBusinessUnit && navigate('InfoDetail', { businessUnitId: selectedBusinessUnit.id }),
    goBack,
    isGuestDialogOpen,
    closeGuestDialog: () => setIsGuestDialogOpen(false),
    // The dialog is closed before navigating, so that it isn't still open when the member comes
    // back to this page.
    createAccount: () => {
      setIsGuestDialogOpen(false);
      navigate('CreateAccount');
    },
    logIn: () => {
      setIsGuestDialogOpen(false);
      dispatch(updateGuestUserAction(false)); // opens the login page
    },
  };
}
