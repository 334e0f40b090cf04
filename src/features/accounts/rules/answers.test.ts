import { type Answer, findAnswer, getSelectedOptions, toNumberAnswer } from './answers';

it.each([
  { typed: '4a2,', answer: 42 },
  { typed: 'none', answer: 0 },
  { typed: '', answer: '' },
  { typed: '12345678901234567890', answer: 123456789012345 },
])('converts the text "$typed" to the answer "$answer" for a number question', ({ typed, answer }) => {
  expect(toNumberAnswer(typed)).toBe(answer);
});

it.each<{ answer: Answer; selected: string[] }>([
  { answer: { name: 'Blue' }, selected: ['Blue'] },
  { answer: [{ name: 'Blue' }, { name: 'Green' }], selected: ['Blue', 'Green'] },
  { answer: [], selected: [] },
  { answer: '', selected: [] },
])('returns the selected options $selected for the answer $answer', ({ answer, selected }) => {
  expect(getSelectedOptions(answer)).toEqual(selected);
});

const answerRecords = [
  { id: 1, parameter: 10, value: false },
  { id: 2, parameter: 20 },
  { id: 3, parameter: 20, value: 'Later' },
];

it.each([
  { questionId: 10, reason: '"no" is an answer, too', answerId: 1 },
  { questionId: 20, reason: 'the first record has no value', answerId: undefined },
  { questionId: 30, reason: 'there is no record', answerId: undefined },
])('finds the answer $answerId to question $questionId, because $reason', ({ questionId, answerId }) => {
  expect(findAnswer(questionId, answerRecords)?.id).toBe(answerId);
});
