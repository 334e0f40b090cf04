import {
  getBirthDate,
  hasDuplicatePersonalNumbers,
  hasSameName,
  isIncomplete,
  isTooYoung,
  toParticipant,
} from './participants';

beforeAll(() => {
  jest.useFakeTimers({ now: new Date('2027-03-01T09:00:00Z') });
});
afterAll(() => {
  jest.useRealTimers();
});

const entry = { id: 1, storedDetails: {}, enteredDetails: {}, isSelected: false };
const ada = { firstName: 'Ada', lastName: 'Berg' };

it('sends stored details rather than entered ones, and no personal detail that the event does not require', () => {
  const storedDetails = { firstName: 'Ada', ssn: null };
  const enteredDetails = { firstName: 'Eve', lastName: 'Berg', ssn: '900514-2387' };
  expect(toParticipant({ ...entry, storedDetails, enteredDetails, customer: 7 }, 'ssn')).toEqual({
    ...ada,
    id: 1,
    ssn: '900514-2387',
    birthDate: null,
    customer: 7,
    isSelected: false,
  });
  const memberDetails = { ...ada, ssn: '900514-2387', birthDate: '1990-05-14' };
  const participantWithNameOnly = { ...ada, id: 1, ssn: null, birthDate: '', isSelected: false };
  expect(toParticipant({ ...entry, storedDetails: memberDetails }, null)).toEqual(participantWithNameOnly);
});

it.each([
  {
    outcome: 'accepted',
    participant: 'with a full name',
    enteredDetails: ada,
    requiredDetail: null,
    expected: false,
  },
  {
    outcome: 'rejected',
    participant: 'without a last name',
    enteredDetails: { ...ada, lastName: ' ' },
    requiredDetail: null,
    expected: true,
  },
  {
    outcome: 'rejected',
    participant: 'without the required birth date',
    enteredDetails: ada,
    requiredDetail: 'birthDate' as const,
    expected: true,
  },
  {
    outcome: 'accepted',
    participant: 'with the required birth date',
    enteredDetails: { ...ada, birthDate: '1990-05-14' },
    requiredDetail: 'birthDate' as const,
    expected: false,
  },
  {
    outcome: 'rejected',
    participant: 'with a birth date instead of the required personal number',
    enteredDetails: { ...ada, birthDate: '1990-05-14' },
    requiredDetail: 'ssn' as const,
    expected: true,
  },
])('a participant $participant is $outcome', ({ enteredDetails, requiredDetail, expected }) => {
  expect(isIncomplete(toParticipant({ ...entry, enteredDetails }, requiredDetail), requiredDetail)).toBe(expected);
});

it.each([
  {
    outcome: 'counts',
    situation: 'it differs only in capitals and spaces',
    member: ada,
    participant: { firstName: 'ada ', lastName: 'BERG' },
    expected: true,
  },
  {
    outcome: 'does not count',
    situation: 'only the last name is the same',
    member: ada,
    participant: { firstName: 'Eve', lastName: 'Berg' },
    expected: false,
  },
  {
    outcome: 'does not count',
    situation: 'the last name is missing',
    member: ada,
    participant: { firstName: 'Ada' },
    expected: false,
  },
  {
    outcome: 'does not count',
    situation: 'nothing was entered',
    member: ada,
    participant: undefined,
    expected: false,
  },
  {
    outcome: 'does not count',
    situation: 'the profile has no name, either',
    member: {},
    participant: {},
    expected: false,
  },
])("the entered name $outcome as the member's if $situation", ({ member, participant, expected }) => {
  expect(hasSameName(member, participant)).toBe(expected);
});

it('accepts a participant without a name if names are not required', () => {
  expect(isIncomplete(toParticipant(entry, null), null, false)).toBe(false);
});

it.each([
  { outcome: 'do not contain', numbers: ['900514-2387', '120301-1234'], expected: false },
  { outcome: 'contain', numbers: ['900514-2387', '900514-2387'], expected: true },
  { outcome: 'contain', numbers: ['19900514-2387', '900514-2387'], expected: true },
  { outcome: 'do not contain', numbers: ['', ''], expected: false },
])('the personal numbers $numbers $outcome a duplicate', ({ numbers, expected }) => {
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
  expect(getBirthDate(ssn, response)).toBe(birthDate);
});

it.each([
  { outcome: 'accepted', participant: 'who turns 15 today', birthDate: '2012-03-01', expected: false },
  { outcome: 'rejected', participant: 'who turns 15 tomorrow', birthDate: '2012-03-02', expected: true },
  { outcome: 'accepted', participant: 'without a birth date', birthDate: '', expected: false },
])('a participant $participant is $outcome if the minimum age is 15', ({ birthDate, expected }) => {
  expect(isTooYoung(birthDate, 15)).toBe(expected);
});
