/*
 * Checks the rules for participants in the booking form: which details are sent, when a
 * participant is incomplete, and how names, personal numbers and ages are compared. Many cases
 * spread changes over the shared `entry` and convert it with `toParticipant`, so they cover the
 * conversion and the rule together. The clock is fixed for the whole file, because ages depend on
 * today's date.
 */
import {
  getBirthDate,
  hasDuplicatePersonalNumbers,
  hasSameName,
  isIncomplete,
  isTooYoung,
  toParticipant,
} from './participants';

beforeAll(() => {
  // Sets today to 1 March 2027, from which the birth dates around the 15-year limit are chosen.
  jest.useFakeTimers({ now: new Date('2027-03-01T09:00:00Z') });
});
afterAll(() => {
  // Gives the real clock back once the tests here are done.
  jest.useRealTimers();
});

/**
 * The tests copy this entry with a spread and never change it, so no case affects another.
 */
const entry = { id: 1, storedDetails: {}, enteredDetails: {}, isSelected: false };
const ada = { firstName: 'Ada', lastName: 'Berg' };

it('sends stored details rather than entered ones', () => {
  const storedDetails = { firstName: 'Ada', ssn: null };
  const enteredDetails = { firstName: 'Eve', lastName: 'Berg', ssn: '900514-2387' };
  // The stored first name "Ada" wins over "Eve". The stored `ssn` is null, so the entered number
  // is used. `birthDate` is null because the event requires `ssn` instead.
  expect(toParticipant({ ...entry, storedDetails, enteredDetails, customer: 7 }, 'ssn')).toEqual({
    ...ada,
    id: 1,
    ssn: '900514-2387',
    birthDate: null,
    customer: 7,
    isSelected: false,
  });
});

it('leaves out stored details that the event does not require', () => {
  const memberDetails = { ...ada, ssn: '900514-2387', birthDate: '1990-05-14' };
  // Nothing is required here, so `ssn` becomes null but `birthDate` an empty string. The entry has
  // no customer, so that key is absent.
  const participantWithNameOnly = { ...ada, id: 1, ssn: null, birthDate: '', isSelected: false };
  expect(toParticipant({ ...entry, storedDetails: memberDetails }, null)).toEqual(participantWithNameOnly);
});

// The last name " " counts as missing because names are trimmed before the check.
it.each([
  {
    completeOrNot: 'complete',
    withDetails: 'with a full name',
    enteredDetails: ada,
    requiredDetail: null,
    expected: false,
  },
  {
    completeOrNot: 'incomplete',
    withDetails: 'without a last name',
    enteredDetails: { ...ada, lastName: ' ' },
    requiredDetail: null,
    expected: true,
  },
  {
    completeOrNot: 'incomplete',
    withDetails: 'without the required birth date',
    enteredDetails: ada,
    requiredDetail: 'birthDate' as const,
    expected: true,
  },
  {
    completeOrNot: 'complete',
    withDetails: 'with the required birth date',
    enteredDetails: { ...ada, birthDate: '1990-05-14' },
    requiredDetail: 'birthDate' as const,
    expected: false,
  },
  {
    completeOrNot: 'incomplete',
    withDetails: 'with a birth date instead of the required personal number',
    enteredDetails: { ...ada, birthDate: '1990-05-14' },
    requiredDetail: 'ssn' as const,
    expected: true,
  },
])('a participant $withDetails is $completeOrNot', ({ enteredDetails, requiredDetail, expected }) => {
  // The same `requiredDetail` goes to both calls. In the last case, `toParticipant` drops the
  // birth date and leaves `ssn` empty, which makes the participant incomplete.
  expect(isIncomplete(toParticipant({ ...entry, enteredDetails }, requiredDetail), requiredDetail)).toBe(expected);
});

it.each([
  {
    situation: 'the names differ only in capitals and spaces',
    member: ada,
    participant: { firstName: 'ada ', lastName: 'BERG' },
    expected: true,
  },
  {
    situation: 'only the last names are the same',
    member: ada,
    participant: { firstName: 'Eve', lastName: 'Berg' },
    expected: false,
  },
  {
    situation: 'the last name has not been entered',
    member: ada,
    participant: { firstName: 'Ada' },
    expected: false,
  },
  {
    situation: 'no name has been entered',
    member: ada,
    participant: undefined,
    expected: false,
  },
  {
    situation: 'neither person has a name',
    member: {},
    participant: {},
    expected: false,
  },
])('hasSameName returns $expected if $situation', ({ member, participant, expected }) => {
  // Two people without names must not match, although their missing names are equal. The check
  // that the first person has both names prevents it.
  expect(hasSameName(member, participant)).toBe(expected);
});

it('a participant without a name is complete if names are not required', () => {
  expect(isIncomplete(toParticipant(entry, null), null, false)).toBe(false);
});

// "19900514-2387" and "900514-2387" both become 9005142387, so they are duplicates. Empty numbers
// are skipped, or two unfilled fields would count as the same person.
it.each([
  { numbers: ['900514-2387', '120301-1234'], expected: false },
  { numbers: ['900514-2387', '900514-2387'], expected: true },
  { numbers: ['19900514-2387', '900514-2387'], expected: true },
  { numbers: ['', ''], expected: false },
])('hasDuplicatePersonalNumbers returns $expected for $numbers', ({ numbers, expected }) => {
  const participants = numbers.map((ssn) => toParticipant({ ...entry, enteredDetails: { ssn } }, 'ssn'));
  expect(hasDuplicatePersonalNumbers(participants)).toBe(expected);
});

it.each([
  {
    situation: 'whose birth date the server knows',
    ssn: '120301-1234',
    response: { birthDate: '2011-01-01' },
    birthDate: '2011-01-01',
  },
  { situation: 'without the century', ssn: '120301-1234', response: {}, birthDate: '2012-03-01' },
  { situation: 'with the century', ssn: '19120301-1234', response: {}, birthDate: '1912-03-01' },
  { situation: 'that is too short', ssn: '12', response: {}, birthDate: null },
])('returns the birth date $birthDate for a personal number $situation', ({ ssn, response, birthDate }) => {
  // The server's date wins even if it contradicts the number. Without one, "19120301-1234" is
  // split by its pattern into 1912-03-01, while the shorter forms go to
  // `getBirthDateFromSwedishId`.
  expect(getBirthDate(ssn, response)).toBe(birthDate);
});

it.each([
  { description: 'who turns 15 today', birthDate: '2012-03-01', expected: false },
  { description: 'who turns 15 tomorrow', birthDate: '2012-03-02', expected: true },
  { description: 'without a birth date', birthDate: '', expected: false },
])(
  'isTooYoung returns $expected for a participant $description if the minimum age is 15',
  ({ birthDate, expected }) => {
    // Age is counted in whole years: a birth date of 2012-03-01 gives 15, which is not below 15,
    // and 2012-03-02 gives 14. An empty date never counts as too young.
    expect(isTooYoung(birthDate, 15)).toBe(expected);
  },
);
