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
    outcome: 'accepts',
    participant: 'with a full name',
    enteredDetails: ada,
    requiredDetail: null,
    expected: false,
  },
  {
    outcome: 'rejects',
    participant: 'without a last name',
    enteredDetails: { ...ada, lastName: ' ' },
    requiredDetail: null,
    expected: true,
  },
  {
    outcome: 'rejects',
    participant: 'without the required birth date',
    enteredDetails: ada,
    requiredDetail: 'birthDate' as const,
    expected: true,
  },
  {
    outcome: 'accepts',
    participant: 'with the required birth date',
    enteredDetails: { ...ada, birthDate: '1990-05-14' },
    requiredDetail: 'birthDate' as const,
    expected: false,
  },
  {
    outcome: 'rejects',
    participant: 'with a birth date instead of the required personal number',
    enteredDetails: { ...ada, birthDate: '1990-05-14' },
    requiredDetail: 'ssn' as const,
    expected: true,
  },
])('$outcome the personal details of a participant $participant', ({ enteredDetails, requiredDetail, expected }) => {
  expect(isIncomplete(toParticipant({ ...entry, enteredDetails }, requiredDetail), requiredDetail)).toBe(expected);
});

it.each([
  {
    outcome: 'recognizes',
    situation: 'it only has other capitals and spaces',
    member: ada,
    participant: { firstName: 'ada ', lastName: 'BERG' },
    expected: true,
  },
  {
    outcome: 'does not recognize',
    situation: 'only the last name is the same',
    member: ada,
    participant: { firstName: 'Eve', lastName: 'Berg' },
    expected: false,
  },
  {
    outcome: 'does not recognize',
    situation: 'the last name is missing',
    member: ada,
    participant: { firstName: 'Ada' },
    expected: false,
  },
  {
    outcome: 'does not recognize',
    situation: 'nothing was entered',
    member: ada,
    participant: undefined,
    expected: false,
  },
  {
    outcome: 'does not recognize',
    situation: 'the profile has no name, either',
    member: {},
    participant: {},
    expected: false,
  },
])("$outcome the entered name as the member's if $situation", ({ member, participant, expected }) => {
  expect(hasSameName(member, participant)).toBe(expected);
});

it('accepts a participant without a name if names are not required', () => {
  expect(isIncomplete(toParticipant(entry, null), null, false)).toBe(false);
});

it.each([
  { outcome: 'does not find', numbers: ['900514-2387', '120301-1234'], expected: false },
  { outcome: 'finds', numbers: ['900514-2387', '900514-2387'], expected: true },
  { outcome: 'finds', numbers: ['19900514-2387', '900514-2387'], expected: true },
  { outcome: 'does not find', numbers: ['', ''], expected: false },
])('$outcome a duplicate among the personal numbers $numbers', ({ numbers, expected }) => {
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
  { outcome: 'accepts', participant: 'who turns 15 today', birthDate: '2012-03-01', expected: false },
  { outcome: 'rejects', participant: 'who turns 15 tomorrow', birthDate: '2012-03-02', expected: true },
  { outcome: 'accepts', participant: 'without a birth date', birthDate: '', expected: false },
])('$outcome a participant $participant if the minimum age is 15', ({ birthDate, expected }) => {
  expect(isTooYoung(birthDate, 15)).toBe(expected);
});
