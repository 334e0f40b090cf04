import type { ClubEvent, EventParticipant, ParticipantTerms } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import { ageOn, isDay, isWithin } from '../core/time';
import type { Offer, StoredOrder } from '../records';
import { isSamePersonalNumber, parseBirthDate } from './personalNumbers';
import { reserveEventPlaces } from './places';
import { getPriceAtFacility } from './prices';
import { recalculateOrder } from './recalculateOrder';
import { getSettings } from './settings';

const getFullName = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  `${firstName} ${lastName}`.trim();

/** Finds the customer's priority offers for an event. */
const findOffers = ({ records }: Club, event: ClubEvent, order: StoredOrder) =>
  records.offers.where(({ owner, product }) => owner === order.customer?.id && product.id === event.eventProduct.id);

/** Creates a function that returns whether one of the offers is for a person. An offer without a name fits a
 * participant without a name. */
const createInvitationCheck = (offers: Offer[]) => (person: EventParticipant) =>
  offers.some(({ participant }) => getFullName(participant) === getFullName(person));

/** Outside the booking period, throws unless there is an offer for each participant. */
function throwIfNotInvited({ clock }: Club, event: ClubEvent, offers: Offer[], participants: EventParticipant[]) {
  if (isWithin(event.bookingPeriod, clock.instant())) return;
  if (!offers.length) throwHttpError(409, 'BOOK_EVENT_NOT_IN_BOOKING_PERIOD');
  if (!participants.every(createInvitationCheck(offers))) throwHttpError(409, 'PARTICIPANT_NOT_IN_EVENTOFFER');
}

function throwIfDetailsMissing(event: ClubEvent, offers: Offer[], participants: EventParticipant[]) {
  const needsBirthDate = event.minimumAge !== undefined || event.registerParticipantAsPerson;
  const isInvited = createInvitationCheck(offers);
  // An invited participant's name may be incomplete, because it only has to match the offer.
  const hasName = (person: EventParticipant) =>
    (person.firstName.trim() && person.lastName.trim()) || isInvited(person);
  const hasAllDetails = (person: EventParticipant) =>
    hasName(person) && (!needsBirthDate || person.ssn || person.birthDate);
  if (!participants.length || !participants.every(hasAllDetails))
    throwHttpError(409, 'PLEASE_ADD_ALL_PARTICIPANTS_DETAILS');
}

type PlaceRequest = {
  order: StoredOrder;
  event: ClubEvent;
  participants: EventParticipant[];
  /** The number of places that the order item has already reserved. */
  alreadyReserved?: number;
};

/** Checks the participants of an event, reserves their places, and returns the fields of the order item that depend on
 * them. */
function checkAndReservePlaces(club: Club, { order, event, participants, alreadyReserved = 0 }: PlaceRequest) {
  const offers = findOffers(club, event, order);
  throwIfNotInvited(club, event, offers, participants);
  throwIfDetailsMissing(event, offers, participants);
  if (participants.length > event.slots.leftToBook + alreadyReserved)
    throwHttpError(409, 'BOOK_EVENT_INSUFFICIENT_SLOTS');
  reserveEventPlaces(event, participants.length - alreadyReserved);
  const quantity = participants.length;
  return {
    quantity,
    price: getPriceAtFacility(club, event.businessUnit.id, event.price, quantity),
    participants,
  };
}

/** Adds an event to an order, and reserves a place for each participant. */
export function addEventItem(club: Club, order: StoredOrder, event: ClubEvent, participants: EventParticipant[]) {
  const itemFields = checkAndReservePlaces(club, { order, event, participants });
  order.eventItems.push({
    id: club.records.orders.nextId(),
    product: event.eventProduct,
    event: { id: event.id },
    businessUnit: { id: event.businessUnit.id },
    ...itemFields,
  });
  return recalculateOrder(club, order);
}

export function changeParticipants(club: Club, order: StoredOrder, itemId: number, participants: EventParticipant[]) {
  const item = order.eventItems.find(({ id }) => id === itemId) ?? throwHttpError(404, 'ID_NOT_FOUND');
  const event = club.records.events.get(item.event.id);
  Object.assign(item, checkAndReservePlaces(club, { order, event, participants, alreadyReserved: item.quantity }));
  return recalculateOrder(club, order);
}

/** Returns whether any participant still has to accept the registration terms, and whether any is so young that a
 * parent must consent. */
export function getParticipantTerms(
  club: Club,
  facilityId: number,
  participants: EventParticipant[],
): ParticipantTerms {
  const { ageAvoidParentalConsent } = getSettings(club, facilityId);
  const hasAccepted = ({ customer, ssn }: EventParticipant) =>
    club.records.members
      .where((member) => member.id === customer || Boolean(ssn && isSamePersonalNumber(ssn, member.ssn)))
      .some(({ acceptedRegistrationTerms }) => acceptedRegistrationTerms !== null);
  const isUnderConsentAge = ({ ssn, birthDate }: EventParticipant) => {
    const dateOfBirth = birthDate || parseBirthDate(club, ssn ?? '', facilityId);
    if (!dateOfBirth || !isDay(dateOfBirth)) return false;
    return ageOn(club.clock.today(), dateOfBirth) < ageAvoidParentalConsent;
  };
  return {
    needAcceptRegistrationTerms: !participants.every(hasAccepted),
    needParentalConsent: participants.some(isUnderConsentAge),
  };
}
