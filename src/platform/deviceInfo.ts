import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { DeviceType, deviceType, manufacturer, modelId, modelName } from 'expo-device';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { DeviceInfo } from './deviceInfo.types';

/** A status bar without a notch behind it is 20 points high on iOS and 24 on Android. */
const PLAIN_STATUS_BAR_HEIGHT = 24;

export const getDeviceId: DeviceInfo['getDeviceId'] = async () =>
  Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '');

export const getDeviceModel: DeviceInfo['getDeviceModel'] = () => modelId ?? modelName ?? '';

export const getManufacturer: DeviceInfo['getManufacturer'] = () => manufacturer ?? '';

export const getPlatformName: DeviceInfo['getPlatformName'] = () => Platform.OS;

export const hasNotch: DeviceInfo['hasNotch'] = () => (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR_HEIGHT;

export const isTablet: DeviceInfo['isTablet'] = () => deviceType === DeviceType.TABLET;

export const getAppVersion: DeviceInfo['getAppVersion'] = () => nativeApplicationVersion ?? '';

export const getBuildNumber: DeviceInfo['getBuildNumber'] = () => nativeBuildVersion ?? '';
