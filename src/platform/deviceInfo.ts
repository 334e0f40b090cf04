import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { DeviceType, deviceType, manufacturer, modelId, modelName } from 'expo-device';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { DeviceInfo } from './deviceInfo.types';
import { secureStorage } from './secureStorage';

/** A status bar without a notch behind it is 20 points high on iOS and 24 on Android. */
const PLAIN_STATUS_BAR_HEIGHT = 24;

const DEVICE_ID = 'deviceId';
/** Apple gives the phone another id when the app comes back after it was removed. The first one is kept where it outlives
 * the app, and who cannot read it must not go on with another. */
const getIphoneId = async () => {
  const kept = await secureStorage.getItem(DEVICE_ID);
  if (kept) return kept;
  const id = (await getIosIdForVendorAsync()) ?? '';
  if (id) await secureStorage.setItem(DEVICE_ID, id).catch(() => {}); // it serves as long as the app stays
  return id;
};

export const getDeviceId: DeviceInfo['getDeviceId'] = async () =>
  Platform.OS === 'android' ? getAndroidId() : getIphoneId();

export const getDeviceModel: DeviceInfo['getDeviceModel'] = () => modelId ?? modelName ?? '';

export const getManufacturer: DeviceInfo['getManufacturer'] = () => manufacturer ?? '';

export const getPlatformName: DeviceInfo['getPlatformName'] = () => Platform.OS;

export const hasNotch: DeviceInfo['hasNotch'] = () => (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR_HEIGHT;

export const isTablet: DeviceInfo['isTablet'] = () => deviceType === DeviceType.TABLET;

export const getAppVersion: DeviceInfo['getAppVersion'] = () => nativeApplicationVersion ?? '';

export const getBuildNumber: DeviceInfo['getBuildNumber'] = () => nativeBuildVersion ?? '';
