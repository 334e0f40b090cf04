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

it('prefers stored details to entered ones, and sends no personal detail that the event does not require', () => {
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
  { enteredDetails: ada, requiredDetail: null, expected: false },
  { enteredDetails: { ...ada, lastName: ' ' }, requiredDetail: null, expected: true },
  { enteredDetails: ada, requiredDetail: 'birthDate' as const, expected: true },
  { enteredDetails: { ...ada, birthDate: '1990-05-14' }, requiredDetail: 'birthDate' as const, expected: false },
  { enteredDetails: { ...ada, birthDate: '1990-05-14' }, requiredDetail: 'ssn' as const, expected: true },
])(
  'returns isIncomplete=$expected for a participant with $enteredDetails if the event requires "$requiredDetail"',
  ({ enteredDetails, requiredDetail, expected }) => {
    expect(isIncomplete(toParticipant({ ...entry, enteredDetails }, requiredDetail), requiredDetail)).toBe(expected);
  },
);

it.each([
  { member: ada, participant: { firstName: 'ada ', lastName: 'BERG' }, expected: true },
  { member: ada, participant: { firstName: 'Eve', lastName: 'Berg' }, expected: false },
  { member: ada, participant: { firstName: 'Ada' }, expected: false },
  { member: ada, participant: undefined, expected: false },
  { member: {}, participant: {}, expected: false },
])(
  'returns hasSameName=$expected for the member $member and the participant $participant',
  ({ member, participant, expected }) => {
    expect(hasSameName(member, participant)).toBe(expected);
  },
);

it('accepts a participant without a name if names are not required', () => {
  expect(isIncomplete(toParticipant(entry, null), null, false)).toBe(false);
});

it.each([
  { numbers: ['900514-2387', '120301-1234'], expected: false },
  { numbers: ['900514-2387', '900514-2387'], expected: true },
  { numbers: ['19900514-2387', '900514-2387'], expected: true },
  { numbers: ['', ''], expected: false },
])('returns hasDuplicates=$expected for the personal numbers $numbers', ({ numbers, expected }) => {
  const participants = numbers.map((ssn) => toParticipant({ ...entry, enteredDetails: { ssn } }, 'ssn'));
  expect(hasDuplicatePersonalNumbers(participants)).toBe(expected);
});

it.each([
  { ssn: '120301-1234', response: { birthDate: '2011-01-01' }, birthDate: '2011-01-01' },
  { ssn: '120301-1234', response: {}, birthDate: '2012-03-01' },
  { ssn: '19120301-1234', response: {}, birthDate: '1912-03-01' },
  { ssn: '12', response: {}, birthDate: null },
])(
  'returns the birth date $birthDate for the personal number $ssn and the server response $response',
  ({ ssn, response, birthDate }) => {
    expect(getBirthDate(ssn, response)).toBe(birthDate);
  },
);

it.each([
  { participant: 'who turns 15 today', birthDate: '2012-03-01', expected: false },
  { participant: 'who turns 15 tomorrow', birthDate: '2012-03-02', expected: true },
  { participant: 'without a birth date', birthDate: '', expected: false },
])(
  'returns isTooYoung=$expected for a participant $participant if the minimum age is 15',
  ({ birthDate, expected }) => {
    expect(isTooYoung(birthDate, 15)).toBe(expected);
  },
);
