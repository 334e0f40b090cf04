/*
 * Checks how the answers of Android's permission calls become one status for the Bluetooth scan.
 * The tests replace the API level and the calls of `PermissionsAndroid`, but not `Platform.OS`,
 * which must already be `android` for them.
 */
import { type Permission, PermissionsAndroid, Platform } from 'react-native';

jest.mock('expo-notifications', () => ({}));

const permissions = jest.requireActual<typeof import('./permissions')>('./permissions');
const { BLUETOOTH_CONNECT, BLUETOOTH_SCAN } = PermissionsAndroid.PERMISSIONS;

it.each([
  { phone: 'Android 11', version: 30, granted: [], status: 'unavailable' },
  { phone: 'Android 12 without permissions', version: 31, granted: [], status: 'denied' },
  { phone: 'Android 12 with only the scan permission', version: 31, granted: [BLUETOOTH_SCAN], status: 'denied' },
  {
    phone: 'Android 12 with the scan and connect permissions',
    version: 31,
    granted: [BLUETOOTH_SCAN, BLUETOOTH_CONNECT],
    status: 'granted',
  },
])('returns "$status" for the Bluetooth scan permission on $phone', async ({ version, granted, status }) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  // With only the scan permission, the check for `BLUETOOTH_CONNECT` gives false, so the combined
  // status is `denied`.
  jest
    .spyOn(PermissionsAndroid, 'check')
    .mockImplementation(async (permission: Permission) => granted.includes(permission));
  expect(await permissions.getBluetoothScanPermission()).toBe(status);
});

it('requests the Bluetooth scan and connect permissions in a single dialog', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(31);
  const requestMultiple = jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue({
    [BLUETOOTH_SCAN]: 'granted',
    [BLUETOOTH_CONNECT]: 'never_ask_again',
  } as Awaited<ReturnType<typeof PermissionsAndroid.requestMultiple>>);
  // The status is that of `BLUETOOTH_CONNECT`, the first in the request, so its `never_ask_again`
  // gives `blocked` although the scan permission was granted.
  expect(await permissions.requestBluetoothScanPermission()).toBe('blocked');
  // The nested arrays are the calls, the arguments of a call and the permissions.
  expect(requestMultiple.mock.calls).toEqual([[[BLUETOOTH_CONNECT, BLUETOOTH_SCAN]]]);
});
