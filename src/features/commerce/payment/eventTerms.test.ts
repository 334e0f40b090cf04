/*
 * Checks the two functions that pick out the order items whose event registers its participants by
 * name. Both tests share three items, and the first one's event has that flag off, so item 1 drops
 * out of both results.
 */
import type { EventParticipant } from '@/foundation/models/records';
import { getEventsToRegister, getEventUpdates } from './eventTerms';

const kim: EventParticipant = {
  id: 1,
  firstName: 'Kim',
  lastName: 'Kettle',
  ssn: null,
  birthDate: '2011-05-05',
  isSelected: true,
};
/**
 * The item's id differs from its event's id, so an expected `eventId` of 2, not 502, proves that
 * the item's id is returned.
 */
const createEventItem = (id: number, event: number) => ({ id, event: { id: event }, participants: [kim] });
const events = [
  { id: 501, registerParticipantAsPerson: false },
  { id: 502, registerParticipantAsPerson: true, minimumAge: 15 },
  { id: 503, registerParticipantAsPerson: true },
];
const items = [createEventItem(1, 501), createEventItem(2, 502), createEventItem(3, 503)];
const now = '2027-03-01T09:00:00.000Z';

it('lists the participants and the minimum age of each event that registers its participants by name', () => {
  expect(getEventsToRegister(items, events)).toEqual([
    { eventId: 2, participants: [kim], minAge: 15 },
    { eventId: 3, participants: [kim], minAge: undefined },
  ]);
});

it('leaves out any consent that an event does not require', () => {
  const requirements = [
    { eventId: 2, terms: { needAcceptRegistrationTerms: true, needParentalConsent: false } },
    { eventId: 3, terms: { needAcceptRegistrationTerms: false, needParentalConsent: true } },
  ];
  const getSentConsent = (consent: Parameters<typeof getEventUpdates>[3]) =>
    getEventUpdates(items, events, requirements, consent, now).map((update) => [
      update.eventId,
      update.acceptedRegistrationTerms,
      update.haveParentalConsent,
    ]);
  // Item 2 requires only the terms and item 3 only the parental consent, so even a member who
  // agrees to both gets `null` or `false` for the other one.
  expect(getSentConsent({ acceptsTerms: true, givesConsent: true })).toEqual([
    [2, now, false],
    [3, null, true],
  ]);
  expect(getSentConsent({ acceptsTerms: false, givesConsent: false })).toEqual([
    [2, null, false],
    [3, null, false],
  ]);
});
