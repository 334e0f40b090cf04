import { addNotificationReceivedListener } from 'expo-notifications';

jest.mock('expo-notifications', () => ({ addNotificationReceivedListener: jest.fn() }));

const { onForegroundMessage } = jest.requireActual<typeof import('./push')>('./push');
const content = { title: 'Yoga', body: 'starts soon', data: { url: 'club.example' } };

it.each([
  {
    arrival: 'a push message on Android',
    request: { content, trigger: { type: 'push', remoteMessage: {} } },
    messages: [content],
  },
  {
    arrival: 'a push message on iOS, which keeps the sender’s data apart',
    request: { content: { ...content, data: {} }, trigger: { type: 'push', payload: { url: 'club.example' } } },
    messages: [content],
  },
  {
    arrival: 'the local notification that a push message has become',
    request: { content, trigger: { type: 'channel', channelId: 'channel-id' } },
    messages: [],
  },
  { arrival: 'a local notification without a trigger', request: { content, trigger: null }, messages: [] },
])('reports $messages.length message(s) for $arrival', ({ request, messages }) => {
  const listener = jest.fn();
  onForegroundMessage(listener);
  const [arrive] = jest.mocked(addNotificationReceivedListener).mock.lastCall ?? [];
  arrive?.({ date: 0, request } as unknown as Parameters<typeof arrive>[0]);
  expect(listener.mock.calls.flat()).toEqual(messages);
});
