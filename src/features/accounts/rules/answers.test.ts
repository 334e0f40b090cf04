import { type Answer, findAnswer, getChosenOptions, toNumberAnswer } from './answers';

it.each([
  { typed: '4a2,', answer: 42 },
  { typed: 'none', answer: 0 },
  { typed: '', answer: '' },
  { typed: '12345678901234567890', answer: 123456789012345 },
])('takes "$typed" for $answer', ({ typed, answer }) => {
  expect(toNumberAnswer(typed)).toBe(answer);
});

it.each<{ answer: Answer; chosen: string[] }>([
  { answer: { name: 'Blue' }, chosen: ['Blue'] },
  { answer: [{ name: 'Blue' }, { name: 'Green' }], chosen: ['Blue', 'Green'] },
  { answer: [], chosen: [] },
  { answer: '', chosen: [] },
])('reads $chosen from $answer', ({ answer, chosen }) => {
  expect(getChosenOptions(answer)).toEqual(chosen);
});

const saved = [
  { id: 1, parameter: 10, value: false },
  { id: 2, parameter: 20 },
  { id: 3, parameter: 20, value: 'Later' },
];

it.each([
  { question: 10, reason: 'a "no" is an answer', answerId: 1 },
  { question: 20, reason: 'the first record counts, and lacks a value', answerId: undefined },
  { question: 30, reason: 'there is no record', answerId: undefined },
])('finds for question $question the answer $answerId: $reason', ({ question, answerId }) => {
  expect(findAnswer(question, saved)?.id).toBe(answerId);
});
