/*
 * Replaces platform modules with browser versions, plain views, storage in memory or Jest mocks
 * with fixed answers. A replacement applies only to modules that are required after its `doMock`
 * call, so this code must run before a test loads the app.
 */
import { createMemoryStorage } from './memoryStorage';

/** In tests, these modules use the simulated phone, which the tests can control and inspect. */
const simulatedModules = [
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
// `doMock` stays where it is written, whereas Jest moves `mock` calls to the top, where
// `moduleName` wouldn't exist yet.
simulatedModules.forEach((moduleName) => {
  jest.doMock(`@/platform/${moduleName}`, () => jest.requireActual(`@/platform/${moduleName}.web`));
});

/** Plain views replace these components. */
const componentModules = ['datePicker', 'pdf', 'webView'];
componentModules.forEach((moduleName) => {
  // All three names get the same module, which exports a component for each of them.
  jest.doMock(`@/platform/${moduleName}`, () => jest.requireActual('./views'));
});

// Each storage has its own map, so a text saved in one can't be read from the other.
jest.doMock('@/platform/storage', () => ({ plainStorage: createMemoryStorage() }));
jest.doMock('@/platform/secureStorage', () => ({ secureStorage: createMemoryStorage() }));

jest.doMock('@/platform/reachability', () => ({
  watchReachability: jest.fn((report: (isOnline: boolean) => void) => {
    // Reports synchronously, before the caller has received the function that stops watching.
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
  openUrl: jest.fn(async () => true),
}));

jest.doMock('@/platform/links', () => ({
  getInitialLink: jest.fn(async () => null),
  onLink: jest.fn(() => jest.fn()),
}));

jest.doMock('@/platform/restart', () => ({ restartApp: jest.fn(async () => undefined) }));

// The platform name is fixed here and doesn't follow `Platform.OS`.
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
