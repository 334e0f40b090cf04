/** Writes the native projects into folders of their own, to prove that they can be written and what they ask of a phone. */
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import configPlugins from 'expo/config-plugins.js';

const { AndroidConfig, IOSConfig } = configPlugins;

const copied =
  `app.json app.config.js firebase.json firebaseFiles.js index.ts modules package.json react-native.config.js
  src/assets`.split(/\s+/);

/** A club may have Firebase for both platforms, for one or for none. */
const firebaseFiles = {
  none: {},
  android: { 'google-services.json': '{}' },
  ios: { 'GoogleService-Info.plist': '<plist version="1.0"><dict></dict></plist>' },
};

/** Doors are found and opened, bookings noted in the calendar, and messages felt. */
const used = `ACCESS_COARSE_LOCATION ACCESS_FINE_LOCATION BLUETOOTH BLUETOOTH_ADMIN BLUETOOTH_CONNECT BLUETOOTH_SCAN
  INTERNET READ_CALENDAR VIBRATE WRITE_CALENDAR`.split(/\s+/);

function writeProjects(folder, files) {
  mkdirSync(folder, { recursive: true });
  for (const part of copied) cpSync(part, join(folder, part), { recursive: true });
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  execFileSync('npx', ['expo', 'prebuild', '--no-install'], { cwd: folder, stdio: 'inherit' });
}

function expect(isTrue, problem) {
  if (!isTrue) throw new Error(problem);
}

function checkFirebase(folder, owner) {
  for (const platform of ['android', 'ios']) {
    const search = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', platform];
    const { dependencies } = JSON.parse(execFileSync('npx', search, { cwd: folder, encoding: 'utf8' }));
    const isLinked = Object.keys(dependencies).some((name) => name.startsWith('@react-native-firebase/'));
    expect(isLinked === (platform === owner), `With the Firebase file of ${owner}, ${platform} has it: ${isLinked}`);
  }
}

/** The app reads the one, its build the other. */
function checkIosFile(folder, isThere) {
  for (const place of [IOSConfig.Paths.getSourceRoot(folder), join(folder, 'ios')]) {
    const isLaid = existsSync(join(place, 'GoogleService-Info.plist'));
    expect(isLaid === isThere, `The Firebase file of iOS lies in ${place}: ${isLaid}`);
  }
}

function checkAndroid(folder) {
  const manifest = readFileSync(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
  const asked = manifest
    .match(/<uses-permission[^>]+>/g)
    .filter((element) => !element.includes('tools:node="remove"'))
    .map((element) => element.match(/android:name="[\w.]+\.(\w+)"/)[1]);
  const unused = asked.filter((permission) => !used.includes(permission));
  expect(unused.length === 0, `Android asks for what the app does not use: ${unused.join(', ')}`);
  const [scan] = manifest.match(/<uses-permission[^>]+BLUETOOTH_SCAN[^>]+>/);
  expect(scan.includes('tools:remove="android:usesPermissionFlags"'), 'Android hides the beacons at the doors');
  expect(manifest.includes('android:screenOrientation="portrait"'), 'An Android phone on its side starts the app so');
  const theme = readFileSync(join(folder, 'android/app/src/main/res/values/styles.xml'), 'utf8');
  const lightBar = /"android:(enforceNavigationBarContrast|windowLightNavigationBar)"[^>]*>false</g;
  expect(theme.match(lightBar)?.length === 2, 'A white bar lies below the dark app');
  const activity = readFileSync(AndroidConfig.Paths.getProjectFilePath(folder, 'MainActivity'), 'utf8');
  const forgets = /savedInstanceState: Bundle[^}]+savedInstanceState != null\) setIntent\([^}]+super\.onCreate/;
  expect(forgets.test(activity), 'Android opens an old message again');
}

function checkIos(folder) {
  const settings = readFileSync(join(IOSConfig.Paths.getSourceRoot(folder), 'Info.plist'), 'utf8');
  const [spoken] = settings.match(/(?<=<key>CFBundleLocalizations<\/key>\s*)<array>.*?<\/array>/s) ?? [''];
  const languages = readdirSync('src/translations').flatMap((file) => file.match(/^([a-z]{2})-\w+\.ts$/)?.[1] ?? []);
  const unknown = languages.filter((language) => !spoken.includes(`<string>${language}`));
  expect(unknown.length === 0, `The pages of iOS do not speak ${unknown.join(', ')}`);
  expect(/<key>UIRequiresFullScreen<\/key>\s*<true\/>/.test(settings), 'An iPad turns the app');
  expect(settings.includes('<string>UIInterfaceOrientationMaskPortrait<'), 'An iPhone on its side starts the app so');
  expect(settings.includes('<key>UIApplicationSceneManifest<'), 'iOS 27 stops the app at its launch');
}

const [parent] = process.argv.slice(2);
for (const [owner, files] of Object.entries(firebaseFiles)) {
  const folder = join(parent, owner);
  writeProjects(folder, files);
  checkFirebase(folder, owner);
  checkIosFile(folder, owner === 'ios');
  checkAndroid(folder);
  checkIos(folder);
}
