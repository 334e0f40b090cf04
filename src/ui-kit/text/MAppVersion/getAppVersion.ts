import { getBuildNumber, getAppVersion as getInstalledVersion, getPlatformName } from '@/platform/deviceInfo';
import { AppManifest } from './AppManifest';

/** Returns text such as " v 2.4.1.310 (7)": the version, the build number, and in brackets the number of updates that
 * were delivered without an app store. */
export const getAppVersion = () => {
  const codePushRelease = getPlatformName() === 'ios' ? AppManifest.codePushIos : AppManifest.codePushAndroid;
  return ` v ${getInstalledVersion()}.${getBuildNumber()} (${codePushRelease})`;
};
