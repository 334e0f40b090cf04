export type DeviceInfo = {
  /** Always resolves to the same id on the same phone. Rejects if the stored id can't be read, because the server would
   * take another id for another phone. */
  getDeviceId: () => Promise<string>;
  getDeviceModel: () => string;
  getManufacturer: () => string;
  getPlatformName: () => string;
  hasNotch: () => boolean;
  isTablet: () => boolean;
  getAppVersion: () => string;
  getBuildNumber: () => string;
};
