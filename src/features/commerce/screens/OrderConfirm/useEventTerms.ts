/*
 * Collects what has to be agreed to before the events in an order can be paid for, and keeps the
 * ticks that the page shows. `load` requests the event details and, if some items need it, adds
 * their participants to the order. The resulting requirements are read back from the store, not
 * from the return value of `load`. They decide which ticks are needed, and `getUpdates` combines
 * them with the ticks into the changes sent before payment.
 */
import { useCallback, useEffect, useState } from 'react';
import { getEventDetails } from '@/features/events-services/store/events/operations';
import { useClubText } from '@/features/sign-up/useClubText';
import type { Order } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getCustomMessages, getMessage } from '@/foundation/store/messageInfo/operations';
import { dayjs } from '@/foundation/util/dayjs';
import { getEventsToRegister, getEventUpdates } from '../../payment/eventTerms';
import { clearEventsParticipantsConditions } from '../../store/orders/actions';
import { addEventsParticipantsToOrder } from '../../store/orders/operations';

/** Holds what the participants of the events in the order have to agree to, and what the member has ticked. `load`
 * requests the terms from the server. The member can only pay once `isAgreed` is true. */
export function useEventTerms(order: Order | null) {
  const dispatch = useAppDispatch();
  const facilityId = order?.businessUnit.id;
  const events = useAppSelector((state) => state.events.eventsDetails);
  const requirements = useAppSelector((state) => state.orders.eventsParticipantsConsents);
  const terms = useClubText(getMessage, 'registrationTerms', facilityId);
  const consent = useClubText(getCustomMessages, 'parentalConsentToRegister', facilityId);
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  const [givesConsent, setGivesConsent] = useState(false);
  const [visibleText, setVisibleText] = useState<'terms' | 'consent'>();

  // Nothing happens on mount. The cleanup clears the conditions on unmount, because they are in
  // the shared store and would outlast this page.
  useEffect(() => () => void dispatch(clearEventsParticipantsConditions()), [dispatch]);

  // Gets a new identity whenever `order` changes. `useOrderToPay` lists it as a dependency of its
  // own loader, so a changed cart loads its terms again.
  const load = useCallback(async (): Promise<{ error?: unknown }> => {
    // Comes before the early return, so that an order whose last event was removed doesn't keep
    // the old conditions.
    dispatch(clearEventsParticipantsConditions());
    if (!order?.eventItems.length || !facilityId) return {};
    const details = await dispatch(
      getEventDetails(
        order.eventItems.map(({ event }) => event.id),
        facilityId,
      ),
    );
    // Choosing the items to register needs `details.result`, so a failure ends here. The caller
    // looks for `error` in the returned object.
    if (details.error) return details;
    const itemsToRegister = getEventsToRegister(order.eventItems, details.result);
    return itemsToRegister.length > 0 ? dispatch(addEventsParticipantsToOrder(order.id, itemsToRegister)) : {};
  }, [dispatch, order, facilityId]);

  // One entry is enough: if one of two events needs the terms accepted, a single tick covers both.
  // An empty list gives false.
  const needsTerms = requirements.some((entry) => entry.terms.needAcceptRegistrationTerms);
  const needsConsent = requirements.some((entry) => entry.terms.needParentalConsent);
  return {
    load,
    events,
    needsTerms,
    needsConsent,
    acceptsTerms,
    givesConsent,
    toggleTerms: () => setAcceptsTerms(!acceptsTerms),
    toggleConsent: () => setGivesConsent(!givesConsent),
    isAgreed: (!needsTerms || acceptsTerms) && (!needsConsent || givesConsent),
    // A function, so that the time is taken when the updates are sent and not when the page
    // renders.
    getUpdates: () =>
      getEventUpdates(
        order?.eventItems ?? [],
        events,
        requirements,
        { acceptsTerms, givesConsent },
        dayjs().toISOString(),
      ),
    terms: terms.texts,
    consent: consent.texts,
    visibleText,
    // Doesn't wait for the text, so `visibleText` can be 'terms' before `terms` has arrived.
    showTerms: () => {
      terms.loadIfMissing();
      setVisibleText('terms');
    },
    showConsent: () => {
      consent.loadIfMissing();
      setVisibleText('consent');
    },
    hideText: () => setVisibleText(undefined),
  };
}

export type EventTerms = ReturnType<typeof useEventTerms>;
