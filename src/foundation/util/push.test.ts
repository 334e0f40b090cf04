import * as push from '@/platform/push';
import { deleteFcmToken, getFcmToken, isURL } from './push';

it('returns the new push token while the old one is being deleted', async () => {
  let token = 'old';
  jest.spyOn(push, 'getPushToken').mockImplementation(async () => token);
  jest.spyOn(push, 'deletePushToken').mockImplementation(async () => {
    await Promise.resolve();
    token = 'new';
  });
  deleteFcmToken();
  expect(await getFcmToken()).toBe('new');
});

it.each([
  ['club.example', true],
  ['HTTPS://club.example/', true],
  ['http://10.0.2.2:8080/a/b-c?x=1&y=2#top', true],
  ['a-b.club.example', true],
  ['localhost', false],
  ['ftp://club.example', false],
  ['club.example/wow!', false],
  ['club.example?next=/home', false],
  ['-a.club.example', false],
  ['javascript:alert(1)', false],
])('isURL("%s") returns %s', (text, expected) => {
  expect(isURL(text)).toBe(expected);
});

it('checks in less than a second whether a long hostile text is a URL', () => {
  const started = performance.now();
  expect(isURL(`${'a-'.repeat(50000)}!`)).toBe(false);
  expect(isURL(`${'a.'.repeat(50000)}!`)).toBe(false);
  expect(performance.now() - started).toBeLessThan(1000);
});
