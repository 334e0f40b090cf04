import { isEmail } from './rules';

it.each([
  ['anna.berg+gym@mail.example.com', true],
  ['ANNA@EXAMPLE.SE  ', true],
  ['anna@example', false],
  ['anna@example.photo', false],
  ['åsa@example.se', false],
  ['anna berg@example.se', false],
  ['', false],
])('isEmail("%s") returns %s', (text, expected) => {
  expect(isEmail(text)).toBe(expected);
});
