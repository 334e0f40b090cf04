import type { ClubEvent, Instant, Order } from '@/foundation/models/records';
import type { EventParticipantTerms } from '../store/orders/actions';
import type { EventItemUpdate } from '../store/orders/operations';

type Event = Pick<ClubEvent, 'id' | 'registerParticipantAsPerson' | 'minimumAge'>;
type EventItem = Pick<Order['eventItems'][number], 'id' | 'event' | 'participants'>;
export type EventConsent = { acceptsTerms: boolean; givesConsent: boolean };

const findRegisteringEvent = (events: Event[], { event }: EventItem) =>
  events.find(({ id, registerParticipantAsPerson }) => id === event.id && registerParticipantAsPerson);

/** Returns the participants and the minimum age of each event that registers its participants by name. The server needs
 * them to decide what the participants must agree to. Despite its name, `eventId` is the id of the order item, not of
 * the event. */
export const getEventsToRegister = (items: EventItem[], events: Event[]) =>
  items.flatMap((item) => {
    const event = findRegisteringEvent(events, item);
    return event && item.participants
      ? [{ eventId: item.id, participants: item.participants, minAge: event.minimumAge }]
      : [];
  });

/** Returns what to save for each event that registers its participants by name: who they are, and what the member has
 * agreed to for them. Leaves out any consent that the event doesn't require. Despite its name, `eventId` is the id of
 * the order item, not of the event. */
export const getEventUpdates = (
  items: EventItem[],
  events: Event[],
  requirements: EventParticipantTerms[],
  { acceptsTerms, givesConsent }: EventConsent,
  now: Instant,
): EventItemUpdate[] =>
  items
    .filter((item) => findRegisteringEvent(events, item))
    .map(({ id, participants }) => {
      const terms = requirements.find(({ eventId }) => eventId === id)?.terms;
      return {
        eventId: id,
        participants,
        acceptedRegistrationTerms: terms?.needAcceptRegistrationTerms && acceptsTerms ? now : null,
        haveParentalConsent: Boolean(terms?.needParentalConsent && givesConsent),
      };
    });
