export type DeviceInfo = {
  /** The same phone answers the same id for as long as the app is installed, or fails: another one would be another phone. */
  getDeviceId: () => Promise<string>;
  getDeviceModel: () => string;
  getManufacturer: () => string;
  getPlatformName: () => string;
  hasNotch: () => boolean;
  isTablet: () => boolean;
  getAppVersion: () => string;
  getBuildNumber: () => string;
};
