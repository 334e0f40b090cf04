import { useEffect, useState } from 'react';
import { createANewOrderWidthEventForCart } from '@/features/commerce/store/orders/cartOperations';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import type { ErrorOptions } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useHasLeftPage } from '@/foundation/util/useHasLeftPage';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { getOffersForEvent } from '../../rules/eventBooking';
import { getEventsPeriod } from '../../rules/getEventsPeriod';
import { toParticipant } from '../../rules/participants';
import { clearSsnErrors } from '../../store/events/actions';
import { checkParticipants } from '../../store/events/checkParticipants';
import { getEvents } from '../../store/events/operations';
import { useParticipants, useRequiredDetail } from './useParticipants';

const ABOVE_FOOTER = { bottom: 100 };

export function useBookEvent() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { goBack, navigate, pop } = useAppNavigation();
  const {
    selectedNumberOfParticipants = 0,
    updatedSelectedEvent: event,
    selectedBusinessUnit,
    publishedButNotYetBookableEvent: isOutsideBookingPeriod,
    webCategoryId,
  } = useRouteParams('BookEvent');
  const facilityId = selectedBusinessUnit?.id ?? 0;
  const customerId = useAppSelector((state) => state.auth.customerId);
  const customerType = useAppSelector((state) => state.customer.customerProfile?.customerType?.id);
  const allOffers = useAppSelector((state) => state.customer.eventsOfferList);
  const businessUnit = useAppSelector((state) =>
    state.businessUnits.businessUnits?.find(({ id }) => id === facilityId),
  );
  // During the booking period, the member can book without a priority offer.
  const offers = isOutsideBookingPeriod && event ? getOffersForEvent(allOffers, event) : [];
  const requiredDetail = useRequiredDetail(event, businessUnit);
  const participantForm = useParticipants(selectedNumberOfParticipants, offers, event);
  const hasLeftPage = useHasLeftPage();
  const [isAdding, setIsAdding] = useState(false);
  const [cartItemCount, setCartItemCount] = useState<number | null>(null);

  const hasPriorityOffers = offers.length > 0;
  // Only people from priority offers have to be selected. Otherwise everybody in the form takes part.
  const selectedEntries = participantForm.entries.filter(({ isSelected }) => isSelected || !hasPriorityOffers);

  const showErrorToast = (code: string, options: ErrorOptions, affectedSsn = '') =>
    showToast(`${t(`errors:${code}`, options)} ${affectedSsn}`.trim(), 'error', ABOVE_FOOTER);

  /** Checks the participants, and adds the event to the cart. Both steps use the same copy of the participants, so that
   * changes made during the check can't be sent unchecked. */
  const addToCart = async () => {
    if (!event) return;
    const submittedParticipants = selectedEntries.map((entry) => toParticipant(entry, requiredDetail));
    const participantError = await dispatch(
      checkParticipants(submittedParticipants, {
        requiredDetail,
        areNamesRequired: !hasPriorityOffers,
        facilityId,
        minimumAge: event.minimumAge,
        hasSingleEntry: participantForm.entries.length === 1,
      }),
    );
    if (participantError) {
      showErrorToast(participantError.code, participantError.options, participantError.affectedSsn);
      return;
    }
    const outcome = await dispatch(
      createANewOrderWidthEventForCart(customerId, customerType, facilityId, submittedParticipants, event.id),
    );
    if ('createdOrderError' in outcome) {
      showErrorToast(outcome.createdOrderError, outcome.createdOrderErrorOption);
      return;
    }
    // A member who has left the page doesn't see the dialog that opens when `cartItemCount` is set.
    if (hasLeftPage()) showToast(t('common:itemAddedToCart'), 'success');
    setCartItemCount(new VyrOrder(outcome).getItemCountForCart());
    // Updates the free places in the list of events.
    if (webCategoryId) void dispatch(getEvents(facilityId, webCategoryId, getEventsPeriod()));
  };
  const submit = useIgnoreWhileRunning(async () => {
    setIsAdding(true);
    await addToCart().finally(() => setIsAdding(false));
  });

  // Removes the participants' personal numbers from the store when the member leaves the page.
  useEffect(
    () => () => {
      dispatch(clearSsnErrors());
    },
    [dispatch],
  );

  const closeDialog = () => setCartItemCount(null);
  return {
    ...participantForm,
    hasPriorityOffers,
    requiredDetail,
    businessUnit,
    minimumAge: event?.minimumAge,
    canSubmit: !isAdding && selectedEntries.length > 0,
    submit: () => void submit(),
    goBack,
    cartItemCount,
    closeDialog,
    continueShopping: () => {
      closeDialog();
      pop(2); // past the event's page, to the list of events
    },
    viewCart: () => {
      closeDialog();
      navigate('Cart');
    },
  };
}
