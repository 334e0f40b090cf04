import Constants from 'expo-constants';
import type { DeviceInfo } from './deviceInfo.types';

const DEVICE_ID = 'deviceId';

export const getDeviceId: DeviceInfo['getDeviceId'] = async () => {
  const known = localStorage.getItem(DEVICE_ID);
  if (known) return known;
  const fresh = crypto.randomUUID();
  localStorage.setItem(DEVICE_ID, fresh);
  return fresh;
};

export const getDeviceModel: DeviceInfo['getDeviceModel'] = () => 'browser';

export const getManufacturer: DeviceInfo['getManufacturer'] = () => navigator.vendor || 'unknown';

export const getPlatformName: DeviceInfo['getPlatformName'] = () => 'web';

export const hasNotch: DeviceInfo['hasNotch'] = () => false;

export const isTablet: DeviceInfo['isTablet'] = () => false;

export const getAppVersion: DeviceInfo['getAppVersion'] = () => Constants.expoConfig?.version ?? '';

/** Only the app stores count builds. */
export const getBuildNumber: DeviceInfo['getBuildNumber'] = () => '1';
