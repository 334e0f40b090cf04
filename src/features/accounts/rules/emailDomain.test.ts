import { getEmailDomain, maskEmail } from './emailDomain';

it.each([
  { email: 'anna@otter.test', shown: '******@otter.test' },
  { email: ' anna@otter.test ', shown: '******@otter.test ' },
  { email: 'anna@otter.test@home', shown: '******@otter.test' },
  { email: '51001', shown: '******' },
  { email: 'anna@', shown: '******' },
])('a letter asked for "$email" went to $shown', ({ email, shown }) => {
  expect(maskEmail(getEmailDomain(email))).toBe(shown);
});
