export const AppManifest = {
  /** The app's internal name. Expo doesn't use it for the root component, which is always registered as "main". */
  name: 'Kobalune',
  displayName: 'Pelmora',
  /** The number of updates that were delivered to installed apps without an app store. */
  codePushIos: 7,
  codePushAndroid: 7,
  ios: { userInterfaceStyle: 'automatic' },
};
