import { type Permission, PermissionsAndroid, Platform } from 'react-native';

jest.mock('expo-notifications', () => ({}));

const permissions = jest.requireActual<typeof import('./permissions')>('./permissions');
const { BLUETOOTH_CONNECT, BLUETOOTH_SCAN } = PermissionsAndroid.PERMISSIONS;

it.each([
  { phone: 'a phone before Android 12', version: 30, given: [], status: 'unavailable' },
  { phone: 'a new phone', version: 31, given: [], status: 'denied' },
  { phone: 'one that an earlier app asked for the scan only', version: 31, given: [BLUETOOTH_SCAN], status: 'denied' },
  { phone: 'one that gave both', version: 31, given: [BLUETOOTH_SCAN, BLUETOOTH_CONNECT], status: 'granted' },
])('may scan for doors on $phone: $status', async ({ version, given, status }) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (asked: Permission) => given.includes(asked));
  expect(await permissions.getBluetoothScanPermission()).toBe(status);
});

it('asks one question for the scan and what it needs', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(31);
  const ask = jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue({
    [BLUETOOTH_SCAN]: 'granted',
    [BLUETOOTH_CONNECT]: 'never_ask_again',
  } as Awaited<ReturnType<typeof PermissionsAndroid.requestMultiple>>);
  expect(await permissions.requestBluetoothScanPermission()).toBe('blocked');
  expect(ask.mock.calls).toEqual([[[BLUETOOTH_CONNECT, BLUETOOTH_SCAN]]]);
});
