/*
 * Checks that a registration that never ends makes `getPushToken` reject.
 */
import { getToken } from '@react-native-firebase/messaging';
import { getDevicePushTokenAsync } from 'expo-notifications';

jest.mock('expo-notifications', () => ({ getDevicePushTokenAsync: jest.fn() }));
jest.mock('@react-native-firebase/messaging', () => ({ getMessaging: jest.fn(), getToken: jest.fn() }));
jest.mock('./firebase', () => ({ hasFirebase: () => true }));

/**
 * The extension selects this exact file, not a platform variant.
 */
const { getPushToken } = jest.requireActual<typeof import('./pushToken')>('./pushToken.ts');

it("getPushToken rejects if Apple's push service doesn't respond in time", async () => {
  jest.useFakeTimers();
  jest.mocked(getDevicePushTokenAsync).mockReturnValue(new Promise(() => {}));
  // Expects the rejection before the timers advance, because it would otherwise occur with no
  // handler attached.
  const token = expect(getPushToken()).rejects.toThrow("Apple's push service did not respond");
  await jest.advanceTimersByTimeAsync(5000);
  await token;
  expect(getToken).not.toHaveBeenCalled();
});
