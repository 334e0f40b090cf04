import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { DeviceType, deviceType, manufacturer, modelId, modelName } from 'expo-device';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { DeviceInfo } from './deviceInfo.types';
import { secureStorage } from './secureStorage';

/** Without a notch, the status bar is 20 points high on iOS, and 24 on Android. */
const STATUS_BAR_HEIGHT_WITHOUT_NOTCH = 24;

const DEVICE_ID = 'deviceId';

/** Returns the id that iOS gave the phone when the app was first installed. A reinstalled app can get another id, so
 * the first one is kept in secure storage, which survives the removal of the app. */
const getIphoneId = async () => {
  const storedId = await secureStorage.getItem(DEVICE_ID);
  if (storedId) return storedId;
  const id = (await getIosIdForVendorAsync()) ?? '';
  if (id) await secureStorage.setItem(DEVICE_ID, id).catch(() => {}); // not needed until the app is reinstalled
  return id;
};

export const getDeviceId: DeviceInfo['getDeviceId'] = async () =>
  Platform.OS === 'android' ? getAndroidId() : getIphoneId();

export const getDeviceModel: DeviceInfo['getDeviceModel'] = () => modelId ?? modelName ?? '';

export const getManufacturer: DeviceInfo['getManufacturer'] = () => manufacturer ?? '';

export const getPlatformName: DeviceInfo['getPlatformName'] = () => Platform.OS;

export const hasNotch: DeviceInfo['hasNotch'] = () =>
  (initialWindowMetrics?.insets.top ?? 0) > STATUS_BAR_HEIGHT_WITHOUT_NOTCH;

export const isTablet: DeviceInfo['isTablet'] = () => deviceType === DeviceType.TABLET;

export const getAppVersion: DeviceInfo['getAppVersion'] = () => nativeApplicationVersion ?? '';

export const getBuildNumber: DeviceInfo['getBuildNumber'] = () => nativeBuildVersion ?? '';
