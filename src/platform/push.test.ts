/*
 * Checks which notifications reach the app's listener while it is in the foreground, and what
 * message they become. Each case hands a made-up notification to the callback that
 * `onForegroundMessage` has registered with the mocked library.
 */
import { addNotificationReceivedListener } from 'expo-notifications';

jest.mock('expo-notifications', () => ({ addNotificationReceivedListener: jest.fn() }));

const { onForegroundMessage } = jest.requireActual<typeof import('./push')>('./push');
const content = { title: 'Yoga', body: 'starts soon', data: { url: 'club.example' } };

it.each([
  {
    notification: 'a push message on Android',
    request: { content, trigger: { type: 'push', remoteMessage: {} } },
    messages: [content],
  },
  {
    notification: 'a push message on iOS, which has its data in the payload',
    request: { content: { ...content, data: {} }, trigger: { type: 'push', payload: { url: 'club.example' } } },
    messages: [content],
  },
  {
    notification: 'a local notification that shows a push message',
    request: { content, trigger: { type: 'channel', channelId: 'channel-id' } },
    messages: [],
  },
  { notification: 'a local notification without a trigger', request: { content, trigger: null }, messages: [] },
])('reports push messages, but not local notifications: $notification', ({ request, messages }) => {
  const listener = jest.fn();
  onForegroundMessage(listener);
  // `lastCall` picks the callback of this case, even if the mock still holds the calls of earlier
  // ones.
  const [notify] = jest.mocked(addNotificationReceivedListener).mock.lastCall ?? [];
  notify?.({ date: 0, request } as unknown as Parameters<typeof notify>[0]);
  // `flat` turns the argument lists into a plain list of messages, which is empty if the listener
  // wasn't called.
  expect(listener.mock.calls.flat()).toEqual(messages);
});
