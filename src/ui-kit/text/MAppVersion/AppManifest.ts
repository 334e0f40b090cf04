export const AppManifest = {
  /** The app's internal name. Most React Native apps register their root component under this name, but Expo always
   * uses "main". */
  name: 'Kobalune',
  displayName: 'Pelmora',
  /** The number of updates that were delivered to installed apps without an app store. */
  codePushIos: 7,
  codePushAndroid: 7,
  ios: { userInterfaceStyle: 'automatic' },
};
