import type { ClubEvent, EventParticipant, ParticipantTerms } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import { ageOn, isDay, isWithin } from '../core/time';
import type { Offer, StoredOrder } from '../records';
import { birthDateIn, isSameNumber } from './personalNumbers';
import { takeEventPlaces } from './places';
import { priceAt } from './prices';
import { reckonOrder } from './recalculateOrder';
import { settingsAt } from './settings';

const nameOf = ({ firstName, lastName }: { firstName: string; lastName: string }) => `${firstName} ${lastName}`.trim();

const findOffers = ({ records }: Club, event: ClubEvent, order: StoredOrder) =>
  records.offers.where(({ owner, product }) => owner === order.customer?.id && product.id === event.eventProduct.id);

/** An offer may name nobody: its participant comes without a name. */
const isInvited = (offers: Offer[]) => (person: EventParticipant) =>
  offers.some(({ participant }) => nameOf(participant) === nameOf(person));

/** Before and after the booking period only those may come whom the member's offers name. */
function refuseUninvited({ clock }: Club, event: ClubEvent, offers: Offer[], people: EventParticipant[]) {
  if (isWithin(event.bookingPeriod, clock.instant())) return;
  if (!offers.length) refuse(409, 'BOOK_EVENT_NOT_IN_BOOKING_PERIOD');
  if (!people.every(isInvited(offers))) refuse(409, 'PARTICIPANT_NOT_IN_EVENTOFFER');
}

function refuseUnknown(event: ClubEvent, offers: Offer[], people: EventParticipant[]) {
  const needsMore = event.minimumAge !== undefined || event.registerParticipantAsPerson;
  const isNamed = (person: EventParticipant) =>
    (person.firstName.trim() && person.lastName.trim()) || isInvited(offers)(person);
  const isKnown = (person: EventParticipant) => isNamed(person) && (!needsMore || person.ssn || person.birthDate);
  if (!people.length || !people.every(isKnown)) refuse(409, 'PLEASE_ADD_ALL_PARTICIPANTS_DETAILS');
}

/** `held` places are the order's already. */
function checkParticipants(club: Club, event: ClubEvent, order: StoredOrder, people: EventParticipant[], held = 0) {
  const offers = findOffers(club, event, order);
  refuseUninvited(club, event, offers, people);
  refuseUnknown(event, offers, people);
  if (people.length > event.slots.leftToBook + held) refuse(409, 'BOOK_EVENT_INSUFFICIENT_SLOTS');
  takeEventPlaces(event, people.length - held);
  const quantity = people.length;
  return { quantity, price: priceAt(club, event.businessUnit.id, event.price, quantity), participants: people };
}

export function addEventItem(club: Club, order: StoredOrder, event: ClubEvent, people: EventParticipant[]) {
  const booked = checkParticipants(club, event, order, people);
  order.eventItems.push({
    id: club.records.orders.nextId(),
    product: event.eventProduct,
    event: { id: event.id },
    businessUnit: { id: event.businessUnit.id },
    ...booked,
  });
  return reckonOrder(club, order);
}

export function changeParticipants(club: Club, order: StoredOrder, itemId: number, people: EventParticipant[]) {
  const item = order.eventItems.find(({ id }) => id === itemId) ?? refuse(404, 'ID_NOT_FOUND');
  const event = club.records.events.get(item.event.id);
  Object.assign(item, checkParticipants(club, event, order, people, item.quantity));
  return reckonOrder(club, order);
}

/** What somebody has to agree to before these people can come. */
export function termsFor(club: Club, facility: number, people: EventParticipant[]): ParticipantTerms {
  const { ageAvoidParentalConsent } = settingsAt(club, facility);
  const hasAccepted = ({ customer, ssn }: EventParticipant) =>
    club.records.members
      .where((member) => member.id === customer || Boolean(ssn && isSameNumber(ssn, member.ssn)))
      .some(({ acceptedRegistrationTerms }) => acceptedRegistrationTerms !== null);
  const isYoung = ({ ssn, birthDate }: EventParticipant) => {
    const born = birthDate || (ssn ? birthDateIn(club, ssn, facility) : undefined);
    return born !== undefined && isDay(born) && ageOn(club.clock.today(), born) < ageAvoidParentalConsent;
  };
  return { needAcceptRegistrationTerms: !people.every(hasAccepted), needParentalConsent: people.some(isYoung) };
}
