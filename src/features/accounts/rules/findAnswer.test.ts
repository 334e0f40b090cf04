/*
 * Checks that a stored `false` counts as an answer, and that a first record without a value hides
 * a later record of the same question.
 */
import { findAnswer } from './findAnswer';

const answers = [
  { id: 1, parameter: 10, value: false },
  { id: 2, parameter: 20 },
  { id: 3, parameter: 20, value: 'Later' },
];

it.each([
  { question: 10, reason: 'a "no" is an answer', answerId: 1 },
  { question: 20, reason: 'the first record counts, and lacks a value', answerId: undefined },
  { question: 30, reason: 'there is no record', answerId: undefined },
])('finds for question $question the answer $answerId: $reason', ({ question, answerId }) => {
  expect(findAnswer(question, answers)?.id).toBe(answerId);
});
