export const AppManifest = {
  /** The root component is registered under it. */
  name: 'Kobalune',
  displayName: 'Pelmora',
  /** Counts the releases of scripts that reached installed apps without a store. */
  codePushIos: 7,
  codePushAndroid: 7,
  ios: { userInterfaceStyle: 'automatic' },
};
