/*
 * Tests how an iPhone's id is kept, with a vendor id that the tests can change.
 */
import { getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';
import { secureStorage } from './secureStorage';

jest.mock('expo-application', () => ({ getIosIdForVendorAsync: jest.fn() }));

const { getDeviceId } = jest.requireActual<typeof import('./deviceInfo')>('./deviceInfo');
const mockVendorId = (id: string) => jest.mocked(getIosIdForVendorAsync).mockResolvedValue(id);

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  mockVendorId('first');
});
// The stored id would otherwise reach the next test, which expects to start without one.
afterEach(async () => {
  jest.restoreAllMocks();
  await secureStorage.removeItem('deviceId');
});

it("keeps returning an iPhone's first id after iOS has changed it", async () => {
  expect(await getDeviceId()).toBe('first');
  // Stands for a reinstalled app: the stored id has to win over the new one.
  mockVendorId('second');
  expect(await getDeviceId()).toBe('first');
});

it("returns the device id even if it can't be stored, but rejects if the stored id can't be read", async () => {
  jest.spyOn(secureStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  expect(await getDeviceId()).toBe('first');
  // The error has to reach the caller, and no new id may take its place.
  jest.spyOn(secureStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await expect(getDeviceId()).rejects.toThrow('locked');
});
