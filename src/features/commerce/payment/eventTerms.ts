import type { ClubEvent, Instant, Order } from '@/foundation/models/records';
import type { EventParticipantTerms } from '../store/orders/actions';
import type { EventItemUpdate } from '../store/orders/operations';

type Event = Pick<ClubEvent, 'id' | 'registerParticipantAsPerson' | 'minimumAge'>;
type EventItem = Pick<Order['eventItems'][number], 'id' | 'event' | 'participants'>;
export type Answers = { acceptsTerms: boolean; givesConsent: boolean };

const findEvent = (events: Event[], { event }: EventItem) =>
  events.find(({ id, registerParticipantAsPerson }) => id === event.id && registerParticipantAsPerson);

/** Those whose participants the club registers as persons: it says what they have to agree to. */
export const getEventsToRegister = (items: EventItem[], events: Event[]) =>
  items.flatMap((item) => {
    const event = findEvent(events, item);
    return event && item.participants
      ? [{ eventId: item.id, participants: item.participants, minAge: event.minimumAge }]
      : [];
  });

/** What the member answered, for each of these events. An answer that was not asked for is none. */
export const getEventUpdates = (
  items: EventItem[],
  events: Event[],
  asked: EventParticipantTerms[],
  { acceptsTerms, givesConsent }: Answers,
  now: Instant,
): EventItemUpdate[] =>
  items
    .filter((item) => findEvent(events, item))
    .map(({ id, participants }) => {
      const terms = asked.find(({ eventId }) => eventId === id)?.terms;
      return {
        eventId: id,
        participants,
        acceptedRegistrationTerms: terms?.needAcceptRegistrationTerms && acceptsTerms ? now : null,
        haveParentalConsent: Boolean(terms?.needParentalConsent && givesConsent),
      };
    });
