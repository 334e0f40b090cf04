import { getBirthDate, hasNameOf, isAnyoneEnteredTwice, isIncomplete, isTooYoung, toParticipant } from './participants';

beforeAll(() => {
  jest.useFakeTimers({ now: new Date('2027-03-01T09:00:00Z') });
});
afterAll(() => {
  jest.useRealTimers();
});

const entry = { id: 1, known: {}, typed: {}, isSelected: false };
const ada = { firstName: 'Ada', lastName: 'Berg' };

it('puts what the club knows before what was typed, and sends only the detail asked for', () => {
  const known = { firstName: 'Ada', ssn: null };
  const typed = { firstName: 'Eve', lastName: 'Berg', ssn: '900514-2387' };
  expect(toParticipant({ ...entry, known, typed, customer: 7 }, 'ssn')).toEqual({
    ...ada,
    id: 1,
    ssn: '900514-2387',
    birthDate: null,
    customer: 7,
    isSelected: false,
  });
  const member = { ...ada, ssn: '900514-2387', birthDate: '1990-05-14' };
  const named = { ...ada, id: 1, ssn: null, birthDate: '', isSelected: false };
  expect(toParticipant({ ...entry, known: member }, null)).toEqual(named);
});

it.each([
  { typed: ada, asked: null, missing: false },
  { typed: { ...ada, lastName: ' ' }, asked: null, missing: true },
  { typed: ada, asked: 'birthDate' as const, missing: true },
  { typed: { ...ada, birthDate: '1990-05-14' }, asked: 'birthDate' as const, missing: false },
  { typed: { ...ada, birthDate: '1990-05-14' }, asked: 'ssn' as const, missing: true },
])('$typed lacks something when asked for $asked: $missing', ({ typed, asked, missing }) => {
  expect(isIncomplete(toParticipant({ ...entry, typed }, asked), asked)).toBe(missing);
});

it.each([
  { member: ada, typed: { firstName: 'ada ', lastName: 'BERG' }, isSame: true },
  { member: ada, typed: { firstName: 'Eve', lastName: 'Berg' }, isSame: false },
  { member: ada, typed: { firstName: 'Ada' }, isSame: false },
  { member: ada, typed: undefined, isSame: false },
  { member: {}, typed: {}, isSame: false },
])('takes $typed for $member: $isSame', ({ member, typed, isSame }) => {
  expect(hasNameOf(member, typed)).toBe(isSame);
});

it('misses no name of somebody whom nobody is asked to name', () => {
  expect(isIncomplete(toParticipant(entry, null), null, false)).toBe(false);
});

it.each([
  { numbers: ['900514-2387', '120301-1234'], twice: false },
  { numbers: ['900514-2387', '900514-2387'], twice: true },
  { numbers: ['19900514-2387', '900514-2387'], twice: true },
  { numbers: ['', ''], twice: false },
])('finds somebody twice in $numbers: $twice', ({ numbers, twice }) => {
  const participants = numbers.map((ssn) => toParticipant({ ...entry, typed: { ssn } }, 'ssn'));
  expect(isAnyoneEnteredTwice(participants)).toBe(twice);
});

it.each([
  { ssn: '120301-1234', answer: { birthDate: '2011-01-01' }, birthDate: '2011-01-01' },
  { ssn: '120301-1234', answer: {}, birthDate: '2012-03-01' },
  { ssn: '19120301-1234', answer: {}, birthDate: '1912-03-01' },
  { ssn: '12', answer: {}, birthDate: null },
])('reads $birthDate from $ssn and $answer', ({ ssn, answer, birthDate }) => {
  expect(getBirthDate(ssn, answer)).toBe(birthDate);
});

it.each([
  { who: 'fifteen today', born: '2012-03-01', young: false },
  { who: 'fifteen tomorrow', born: '2012-03-02', young: true },
  { who: 'of unknown age', born: '', young: false },
])('$who is too young for 15: $young', ({ born, young }) => {
  expect(isTooYoung(born, 15)).toBe(young);
});
