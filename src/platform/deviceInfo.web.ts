/*
 * Describes the browser as a device, with fixed answers where a web page has no real ones.
 */
import Constants from 'expo-constants';
import type { DeviceInfo } from './deviceInfo.types';

const DEVICE_ID = 'deviceId';

/**
 * Creates a random id on the first call and keeps it in local storage, so it lasts until the
 * site's data is cleared.
 */
export const getDeviceId: DeviceInfo['getDeviceId'] = async () => {
  const storedId = localStorage.getItem(DEVICE_ID);
  if (storedId) return storedId;
  const newId = crypto.randomUUID();
  localStorage.setItem(DEVICE_ID, newId);
  return newId;
};

export const getDeviceModel: DeviceInfo['getDeviceModel'] = () => 'browser';

/**
 * Uses `||`, because some browsers report an empty vendor, which `??` would let through.
 */
export const getManufacturer: DeviceInfo['getManufacturer'] = () => navigator.vendor || 'unknown';

export const getPlatformName: DeviceInfo['getPlatformName'] = () => 'web';

export const hasNotch: DeviceInfo['hasNotch'] = () => false;

export const isTablet: DeviceInfo['isTablet'] = () => false;

export const getAppVersion: DeviceInfo['getAppVersion'] = () => Constants.expoConfig?.version ?? '';

/** Always the same, because only builds for the app stores have a number. */
export const getBuildNumber: DeviceInfo['getBuildNumber'] = () => '1';
