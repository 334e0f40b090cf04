/*
 * Checks how typed text becomes a number answer, how option names are read from an answer, and
 * which stored record counts as the answer to a question.
 */
import { type Answer, findAnswer, getSelectedOptions, toNumberAnswer } from './answers';

// The text "none" loses all its characters, and `Number('')` gives 0, whereas text that is empty
// from the start stays empty. The 20 digits are cut to the first 15.
it.each([
  { typed: '4a2,', answer: 42 },
  { typed: 'none', answer: 0 },
  { typed: '', answer: '' },
  { typed: '12345678901234567890', answer: 123456789012345 },
])('converts the text "$typed" to the answer "$answer" for a number question', ({ typed, answer }) => {
  expect(toNumberAnswer(typed)).toBe(answer);
});

it.each<{ kind: string; answer: Answer; selected: string[] }>([
  { kind: 'a single option', answer: { name: 'Blue' }, selected: ['Blue'] },
  { kind: 'a list of options', answer: [{ name: 'Blue' }, { name: 'Green' }], selected: ['Blue', 'Green'] },
  { kind: 'an empty list', answer: [], selected: [] },
  { kind: 'no answer', answer: '', selected: [] },
])('returns the selected options $selected for $kind', ({ answer, selected }) => {
  expect(getSelectedOptions(answer)).toEqual(selected);
});

/**
 * Question 20 has two records. The search stops at record 2, so the value of record 3 is not
 * found.
 */
const answerRecords = [
  { id: 1, parameter: 10, value: false },
  { id: 2, parameter: 20 },
  { id: 3, parameter: 20, value: 'Later' },
];

it.each([
  { answerOrNone: 'an answer', situation: 'the question was answered with "no"', questionId: 10, answerId: 1 },
  {
    answerOrNone: 'no answer',
    situation: 'the first answer record of the question has no value',
    questionId: 20,
    answerId: undefined,
  },
  { answerOrNone: 'no answer', situation: 'the question has no answer record', questionId: 30, answerId: undefined },
])('findAnswer returns $answerOrNone if $situation', ({ questionId, answerId }) => {
  expect(findAnswer(questionId, answerRecords)?.id).toBe(answerId);
});
