export const AppManifest = {
  /** The name under which the root component is registered. */
  name: 'Kobalune',
  displayName: 'Pelmora',
  /** The number of updates that were delivered to installed apps without an app store. */
  codePushIos: 7,
  codePushAndroid: 7,
  ios: { userInterfaceStyle: 'automatic' },
};
