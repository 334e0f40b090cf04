/*
 * Checks that the domain is the text between the first and the second "@", and that an empty
 * domain yields the bare mask.
 */
import { getEmailDomain, getMaskedEmail } from './emailDomain';

it.each([
  { email: 'anna@otter.test', masked: '******@otter.test' },
  { email: ' anna@otter.test ', masked: '******@otter.test ' },
  { email: 'anna@otter.test@home', masked: '******@otter.test' },
  { email: '51001', masked: '******' },
  { email: 'anna@', masked: '******' },
])('masks "$email" as "$masked"', ({ email, masked }) => {
  expect(getMaskedEmail(getEmailDomain(email))).toBe(masked);
});
