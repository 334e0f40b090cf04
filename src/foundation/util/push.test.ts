import * as push from '@/platform/push';
import { deleteFcmToken, getFcmToken, isURL } from './push';

it('waits until the old push token has been deleted, and then returns the new one', async () => {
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
  { outcome: 'accepts', text: 'club.example' },
  { outcome: 'accepts', text: 'HTTPS://club.example/' },
  { outcome: 'accepts', text: 'http://10.0.2.2:8080/a/b-c?x=1&y=2#top' },
  { outcome: 'accepts', text: 'a-b.club.example' },
  { outcome: 'rejects', text: 'localhost' },
  { outcome: 'rejects', text: 'ftp://club.example' },
  { outcome: 'rejects', text: 'club.example/wow!' },
  { outcome: 'rejects', text: 'club.example?next=/home' },
  { outcome: 'rejects', text: '-a.club.example' },
  { outcome: 'rejects', text: 'javascript:alert(1)' },
])('isURL $outcome "$text"', ({ outcome, text }) => {
  expect(isURL(text)).toBe(outcome === 'accepts');
});

it('checks in less than a second whether a long hostile text is a URL', () => {
  const started = performance.now();
  expect(isURL(`${'a-'.repeat(50000)}!`)).toBe(false);
  expect(isURL(`${'a.'.repeat(50000)}!`)).toBe(false);
  expect(performance.now() - started).toBeLessThan(1000);
});
