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

/** A library promises that no scan tells a place, and Android hides all beacons from an app that promises this. */
const withBeaconScans = (config) =>
  withAndroidManifest(config, (project) => {
    const permissions = project.modResults.manifest['uses-permission'];
    const scan = permissions.find(({ $ }) => $['android:name'] === 'android.permission.BLUETOOTH_SCAN');
    scan.$['tools:remove'] = 'android:usesPermissionFlags';
    return project;
  });

/** The screen is measured once, at the start. Expo's `orientation` stays open, as contracts may be read sideways. */
const withUprightStart = (config) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$['android:screenOrientation'] = 'portrait';
    return project;
  });

/** On phones in light colours, React Native would lay a white bar with dark keys below the app. */
const withLightKeys = (config) =>
  withAndroidStyles(config, (project) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    const theme = { add: true, parent: getAppThemeGroup(), value: 'false' };
    assignStylesValue(project.modResults, { ...theme, name: 'android:enforceNavigationBarContrast', targetApi: '29' });
    assignStylesValue(project.modResults, { ...theme, name: 'android:windowLightNavigationBar', targetApi: '27' });
    return project;
  });

/** Android starts an app that it has ended with what opened it the first time, and an old message would open again. */
const withForgottenOpening = (config) =>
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

/** Its plugin wants the files of both platforms. Android's project needs nothing that Expo does not do. */
const withFirebaseOnIphones = (config) => {
  const android = { ...config.mods?.android };
  const { mods, ...others } = withFirebase(config);
  return { ...others, mods: { ...mods, android } };
};

/** Expo lays it among the app's own files, but what sends the crash reports' symbols looks for it one folder above. */
const withFileForCrashReports = (config) =>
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
    withFirebaseOnIphones,
    withFileForCrashReports,
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  ],
};

const iosBuild = {
  enableSceneSupport: true, // iOS 27 stops an app without it
  useFrameworks: firebaseFiles.ios && 'dynamic', // Firebase refuses to be linked statically
};

module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, googleServicesFile: firebaseFiles.android },
  ios: { ...config.ios, googleServicesFile: firebaseFiles.ios },
  plugins: [
    withBeaconScans, // first, so that it changes the manifest last
    withUprightStart,
    withLightKeys,
    withForgottenOpening,
    ...config.plugins,
    ['expo-build-properties', { ios: iosBuild }],
    ...(firebaseFiles.android ? firebasePlugins.android : []),
    ...(firebaseFiles.ios ? firebasePlugins.ios : []),
  ],
});
