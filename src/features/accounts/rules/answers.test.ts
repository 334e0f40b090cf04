import { type Answer, getChosenOptions, toNumberAnswer } from './answers';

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
