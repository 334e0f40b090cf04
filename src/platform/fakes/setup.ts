import { createMemoryStorage } from './memoryStorage';

/** Jest has no phone and no browser: the simulated phone takes their place, and tests may steer and read it. */
const simulated = [
  'analytics',
  'beacons',
  'bluetooth',
  'calendar',
  'crashReports',
  'hardwareBack',
  'orientation',
  'permissions',
  'push',
  'splash',
  'updates',
];
simulated.forEach((facility) => {
  jest.doMock(`@/platform/${facility}`, () => jest.requireActual(`@/platform/${facility}.web`));
});

const drawn = ['datePicker', 'pdf', 'webView'];
drawn.forEach((facility) => {
  jest.doMock(`@/platform/${facility}`, () => jest.requireActual('./views'));
});

jest.doMock('@/platform/storage', () => ({ plainStorage: createMemoryStorage() }));
jest.doMock('@/platform/secureStorage', () => ({ secureStorage: createMemoryStorage() }));

jest.doMock('@/platform/reachability', () => ({
  watchReachability: jest.fn((report: (isOnline: boolean) => void) => {
    report(true);
    return jest.fn();
  }),
}));

jest.doMock('@/platform/languages', () => ({
  getPreferredLanguages: jest.fn(() => ['en-US']),
  onLanguagesChange: jest.fn(() => jest.fn()),
  is24HourClock: jest.fn(async () => true),
}));

jest.doMock('@/platform/browser', () => ({
  openInAppBrowser: jest.fn(async () => undefined),
  closeInAppBrowser: jest.fn(async () => undefined),
  openAddress: jest.fn(async () => true),
}));

jest.doMock('@/platform/links', () => ({
  getOpeningLink: jest.fn(async () => null),
  onLink: jest.fn(() => jest.fn()),
}));

jest.doMock('@/platform/restart', () => ({ restartApp: jest.fn(async () => undefined) }));

jest.doMock('@/platform/deviceInfo', () => ({
  getDeviceId: jest.fn(async () => 'device-under-test'),
  getDeviceModel: jest.fn(() => 'model'),
  getManufacturer: jest.fn(() => 'manufacturer'),
  getPlatformName: jest.fn(() => 'android'),
  hasNotch: jest.fn(() => false),
  isTablet: jest.fn(() => false),
  getAppVersion: jest.fn(() => '1.0.0'),
  getBuildNumber: jest.fn(() => '1'),
}));
