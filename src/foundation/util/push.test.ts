/*
 * Checks that reading the push token waits for a deletion in progress, and which texts count as
 * web addresses. The token functions of the platform are replaced by fakes that share the variable
 * `token`.
 */
import * as push from '@/platform/push';
import { deleteFcmToken, getFcmToken, isURL } from './push';

it('waits until the old push token has been deleted, and then returns the new one', async () => {
  let token = 'old';
  jest.spyOn(push, 'getPushToken').mockImplementation(async () => token);
  jest.spyOn(push, 'deletePushToken').mockImplementation(async () => {
    await Promise.resolve();
    // Changes the token only after a pause, so a read that didn't wait would still return "old".
    token = 'new';
  });
  deleteFcmToken();
  expect(await getFcmToken()).toBe('new');
});

it.each([
  { text: 'club.example', isValid: true },
  { text: 'HTTPS://club.example/', isValid: true },
  { text: 'http://10.0.2.2:8080/a/b-c?x=1&y=2#top', isValid: true },
  { text: 'a-b.club.example', isValid: true },
  { text: 'localhost', isValid: false },
  { text: 'ftp://club.example', isValid: false },
  { text: 'club.example/wow!', isValid: false },
  { text: 'club.example?next=/home', isValid: false },
  { text: '-a.club.example', isValid: false },
  { text: 'javascript:alert(1)', isValid: false },
])('isURL returns $isValid for "$text"', ({ text, isValid }) => {
  expect(isURL(text)).toBe(isValid);
});

// Both texts fail only at the final "!". The first repeats hyphens within one label, the second
// repeats whole labels.
it('checks in less than a second whether a long hostile text is a URL', () => {
  const started = performance.now();
  expect(isURL(`${'a-'.repeat(50000)}!`)).toBe(false);
  expect(isURL(`${'a.'.repeat(50000)}!`)).toBe(false);
  expect(performance.now() - started).toBeLessThan(1000);
});
