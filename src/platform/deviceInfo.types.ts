export type DeviceInfo = {
  /** Always resolves to the same id on the same phone. Rejects if the stored id can't be read, because with a new id
   * the server would treat the phone as a different one. */
  getDeviceId: () => Promise<string>;
  getDeviceModel: () => string;
  getManufacturer: () => string;
  getPlatformName: () => string;
  hasNotch: () => boolean;
  isTablet: () => boolean;
  getAppVersion: () => string;
  getBuildNumber: () => string;
};
