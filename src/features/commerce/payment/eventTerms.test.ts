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
const item = (id: number, event: number) => ({ id, event: { id: event }, participants: [kim] });
const events = [
  { id: 501, registerParticipantAsPerson: false },
  { id: 502, registerParticipantAsPerson: true, minimumAge: 15 },
  { id: 503, registerParticipantAsPerson: true },
];
const items = [item(1, 501), item(2, 502), item(3, 503)];
const now = '2027-03-01T09:00:00.000Z';

it('asks about the participants of each event that registers them, with the age of that event', () => {
  expect(getEventsToRegister(items, events)).toEqual([
    { eventId: 2, participants: [kim], minAge: 15 },
    { eventId: 3, participants: [kim], minAge: undefined },
  ]);
});

it('answers each event only what it asked', () => {
  const asked = [
    { eventId: 2, terms: { needAcceptRegistrationTerms: true, needParentalConsent: false } },
    { eventId: 3, terms: { needAcceptRegistrationTerms: false, needParentalConsent: true } },
  ];
  const answer = (answers: Parameters<typeof getEventUpdates>[3]) =>
    getEventUpdates(items, events, asked, answers, now).map((update) => [
      update.eventId,
      update.acceptedRegistrationTerms,
      update.haveParentalConsent,
    ]);
  expect(answer({ acceptsTerms: true, givesConsent: true })).toEqual([
    [2, now, false],
    [3, null, true],
  ]);
  expect(answer({ acceptsTerms: false, givesConsent: false })).toEqual([
    [2, null, false],
    [3, null, false],
  ]);
});
