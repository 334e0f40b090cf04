/*
 * Answers permission requests from the simulated phone instead of the browser, so no browser
 * dialog appears. A request changes the stored status only while that is `denied`, and later reads
 * return the new one.
 */
import type { Permissions } from './permissions.types';
import { simulatedPhone } from './simulatedPhone.web';

const { permissions } = simulatedPhone;

export const getNotificationPermission: Permissions['getNotificationPermission'] = async () =>
  permissions.get('notifications');

export const requestNotificationPermission: Permissions['requestNotificationPermission'] = async () =>
  permissions.request('notifications');

export const getLocationPermission: Permissions['getLocationPermission'] = async () => permissions.get('location');

export const requestLocationPermission: Permissions['requestLocationPermission'] = async () =>
  permissions.request('location');

export const getBluetoothScanPermission: Permissions['getBluetoothScanPermission'] = async () =>
  permissions.get('bluetoothScan');

/**
 * Can return any status, because the simulated phone has no API level to check.
 */
export const requestBluetoothScanPermission: Permissions['requestBluetoothScanPermission'] = async () =>
  permissions.request('bluetoothScan');

export const openSettings: Permissions['openSettings'] = async () => {
  // Opens nothing, but records the page for tests to inspect.
  simulatedPhone.openedSettings.push('app');
};
