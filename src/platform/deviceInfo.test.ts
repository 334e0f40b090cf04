import { getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';
import { secureStorage } from './secureStorage';

jest.mock('expo-application', () => ({ getIosIdForVendorAsync: jest.fn() }));

const { getDeviceId } = jest.requireActual<typeof import('./deviceInfo')>('./deviceInfo');
const giveId = (id: string) => jest.mocked(getIosIdForVendorAsync).mockResolvedValue(id);

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  giveId('first');
});
afterEach(async () => {
  jest.restoreAllMocks();
  await secureStorage.removeItem('deviceId');
});

it('knows an iPhone by its first id, though Apple gives it another', async () => {
  expect(await getDeviceId()).toBe('first');
  giveId('second');
  expect(await getDeviceId()).toBe('first');
});

it('goes on without a place for the id, but with none where it may lie unread', async () => {
  jest.spyOn(secureStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  expect(await getDeviceId()).toBe('first');
  jest.spyOn(secureStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await expect(getDeviceId()).rejects.toThrow('locked');
});
