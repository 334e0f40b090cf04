import { useEffect, useState } from 'react';
import { createANewOrderWidthEventForCart } from '@/features/commerce/store/orders/cartOperations';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import type { ErrorOptions } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useIsLeft } from '@/foundation/util/useHasLeftPage';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { getOffersForEvent } from '../../rules/eventBooking';
import { getEventsPeriod } from '../../rules/getEventsPeriod';
import { toParticipant } from '../../rules/participants';
import { clearSsnErrors } from '../../store/events/actions';
import { checkParticipants } from '../../store/events/checkParticipants';
import { getEvents } from '../../store/events/operations';
import { useAskedDetail, useParticipants } from './useParticipants';

const ABOVE_THE_BUTTON = { bottom: 100 };

export function useBookEvent() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { goBack, navigate, pop } = useAppNavigation();
  const {
    selectedNumberOfParticipants = 0,
    updatedSelectedEvent: event,
    selectedBusinessUnit,
    publishedButNotYetBookableEvent: isByInvitation,
    webCategoryId,
  } = useRouteParams('BookEvent');
  const facilityId = selectedBusinessUnit?.id ?? 0;
  const customerId = useAppSelector((state) => state.auth.customerId);
  const customerType = useAppSelector((state) => state.customer.customerProfile?.customerType?.id);
  const allOffers = useAppSelector((state) => state.customer.eventsOfferList);
  const businessUnit = useAppSelector((state) =>
    state.businessUnits.businessUnits?.find(({ id }) => id === facilityId),
  );
  const offers = isByInvitation && event ? getOffersForEvent(allOffers, event) : [];
  const asked = useAskedDetail(event, businessUnit);
  const participants = useParticipants(selectedNumberOfParticipants, offers, event);
  const isLeft = useIsLeft();
  const [isAdding, setIsAdding] = useState(false);
  const [itemsInCart, setItemsInCart] = useState<number | null>(null);

  const isInvited = offers.length > 0;
  const comers = participants.entries.filter(({ isSelected }) => isSelected || !isInvited);

  const sayError = (code: string, options: ErrorOptions, about = '') =>
    showToast(`${t(`errors:${code}`, options)} ${about}`.trim(), 'error', ABOVE_THE_BUTTON);

  /** What is checked is what is sent, whatever the member types meanwhile. */
  const addToCart = async () => {
    if (!event) return;
    const people = comers.map((entry) => toParticipant(entry, asked));
    const problem = await dispatch(
      checkParticipants(people, {
        asked,
        areNamesAsked: !isInvited,
        facilityId,
        minimumAge: event.minimumAge,
        isAlone: participants.entries.length === 1,
      }),
    );
    if (problem) {
      sayError(problem.code, problem.options, problem.about);
      return;
    }
    const outcome = await dispatch(
      createANewOrderWidthEventForCart(customerId, customerType, facilityId, people, event.id),
    );
    if ('createdOrderError' in outcome) {
      sayError(outcome.createdOrderError, outcome.createdOrderErrorOption);
      return;
    }
    if (isLeft()) showToast(t('common:itemAddedToCart'), 'success');
    setItemsInCart(new VyrOrder(outcome).getItemCountForCart());
    if (webCategoryId) void dispatch(getEvents(facilityId, webCategoryId, getEventsPeriod()));
  };
  const goOn = useOneAtATime(async () => {
    setIsAdding(true);
    await addToCart().finally(() => setIsAdding(false));
  });

  // The personal numbers have served.
  useEffect(
    () => () => {
      dispatch(clearSsnErrors());
    },
    [dispatch],
  );

  const closeDialog = () => setItemsInCart(null);
  return {
    ...participants,
    isInvited,
    asked,
    businessUnit,
    minimumAge: event?.minimumAge,
    canGoOn: !isAdding && comers.length > 0,
    goOn: () => void goOn(),
    goBack,
    itemsInCart,
    closeDialog,
    continueShopping: () => {
      closeDialog();
      pop(2);
    },
    viewCart: () => {
      closeDialog();
      navigate('Cart');
    },
  };
}
