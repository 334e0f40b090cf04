import { getBuildNumber, getAppVersion as getInstalledVersion, getPlatformName } from '@/platform/deviceInfo';
import { AppManifest } from './AppManifest';

/** " v 2.4.1.310 (7)": version, build, and the release of scripts on top of them. */
export const getAppVersion = () => {
  const release = getPlatformName() === 'ios' ? AppManifest.codePushIos : AppManifest.codePushAndroid;
  return ` v ${getInstalledVersion()}.${getBuildNumber()} (${release})`;
};
