const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAndroidStyles,
  withDangerousMod,
  withMainActivity,
} = require('expo/config-plugins');
const withFirebase = require('@react-native-firebase/app/app.plugin');
const firebaseFiles = require('./firebaseFiles');

/** Lets Bluetooth scans find beacons on Android. The Bluetooth library declares that scans are never used to find out
 * the location, and Android hides beacons from such apps. */
const withBeaconScans = (config) =>
  withAndroidManifest(config, (project) => {
    const permissions = project.modResults.manifest['uses-permission'];
    const scan = permissions.find(({ $ }) => $['android:name'] === 'android.permission.BLUETOOTH_SCAN');
    scan.$['tools:remove'] = 'android:usesPermissionFlags';
    return project;
  });

/** Starts the Android app in portrait, because some layouts depend on the size of the screen at startup. Expo's
 * `orientation` setting isn't used for that: on iPhones, contracts could then no longer be read in landscape. */
const withPortraitStart = (config) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$['android:screenOrientation'] = 'portrait';
    return project;
  });

/** Keeps React Native from showing a white navigation bar below the dark app when the Android phone is in light
 * mode. */
const withDarkNavigationBar = (config) =>
  withAndroidStyles(config, (project) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    const theme = { add: true, parent: getAppThemeGroup(), value: 'false' };
    assignStylesValue(project.modResults, { ...theme, name: 'android:enforceNavigationBarContrast', targetApi: '29' });
    assignStylesValue(project.modResults, { ...theme, name: 'android:windowLightNavigationBar', targetApi: '27' });
    return project;
  });

/** Clears the intent when Android restarts the app after stopping it. Android passes the intent that first opened the
 * app, so an old notification or link would open again. */
const withClearedIntent = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      tag: 'forgotten-opening',
      anchor: /super\.onCreate\(null\)/,
      offset: 0,
      comment: '//',
      newSrc: '    if (savedInstanceState != null) setIntent(android.content.Intent())',
    });
    project.modResults.contents = contents;
    return project;
  });

/** Applies only the iOS part of Firebase's plugin, because the Android part fails without the Android file. With that
 * file, Expo itself does the same as the Android part. */
const withFirebaseOnIos = (config) => {
  const android = { ...config.mods?.android };
  const { mods, ...others } = withFirebase(config);
  return { ...others, mods: { ...mods, android } };
};

/** Copies the Firebase file to the folder `ios`, where the script that uploads crash symbols looks for it. Expo puts it
 * only into the app's folder inside `ios`. */
const withFirebaseFileForCrashSymbols = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const { platformProjectRoot, projectRoot } = project.modRequest;
      copyFileSync(join(projectRoot, firebaseFiles.ios), join(platformProjectRoot, 'GoogleService-Info.plist'));
      return project;
    },
  ]);

const firebasePlugins = {
  android: ['@react-native-firebase/crashlytics'],
  ios: [
    withFirebaseOnIos,
    withFirebaseFileForCrashSymbols,
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  ],
};

const iosBuild = {
  enableSceneSupport: true, // required by the iOS 27 SDK: without it, the app is stopped at launch
  useFrameworks: firebaseFiles.ios && 'dynamic', // Firebase can't be linked statically
};

module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, googleServicesFile: firebaseFiles.android },
  ios: { ...config.ios, googleServicesFile: firebaseFiles.ios },
  plugins: [
    withBeaconScans, // must change the manifest last, and Expo applies the changes in reverse
    withPortraitStart,
    withDarkNavigationBar,
    withClearedIntent,
    ...config.plugins,
    ['expo-build-properties', { ios: iosBuild }],
    ...(firebaseFiles.android ? firebasePlugins.android : []),
    ...(firebaseFiles.ios ? firebasePlugins.ios : []),
  ],
});
