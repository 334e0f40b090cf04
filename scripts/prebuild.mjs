/** Generates the native projects in the given folder, and checks their permissions and settings:
 * `node scripts/prebuild.mjs FOLDER`. */
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import configPlugins from 'expo/config-plugins.js';

const { AndroidConfig, IOSConfig } = configPlugins;

/** What Expo needs to generate the projects. */
const copiedFiles =
  `app.json app.config.js firebase.json firebaseFiles.js index.ts modules package.json react-native.config.js
  src/assets`.split(/\s+/);

/** Some clubs use Firebase on just one platform. So the projects are generated three times: without Firebase, with only
 * the Android file, and with only the iOS file. */
const firebaseFiles = {
  none: {},
  android: { 'google-services.json': '{}' },
  ios: { 'GoogleService-Info.plist': '<plist version="1.0"><dict></dict></plist>' },
};

/** The Android permissions that the app needs: for the internet, for finding and opening doors, for adding bookings to
 * the calendar, and for notifications that vibrate. */
const allowedPermissions =
  `ACCESS_COARSE_LOCATION ACCESS_FINE_LOCATION BLUETOOTH BLUETOOTH_ADMIN BLUETOOTH_CONNECT BLUETOOTH_SCAN
  INTERNET READ_CALENDAR VIBRATE WRITE_CALENDAR`.split(/\s+/);

/**
 * Builds a small copy of the app in `folder`, so that Expo writes the native projects there and
 * not next to the sources. The paths in `copiedFiles` are relative, so the script must be started
 * in the app's root folder. `folder` must not contain `node_modules` yet, because `symlinkSync`
 * throws if the link exists.
 */
function generateProjects(folder, files) {
  mkdirSync(folder, { recursive: true });
  for (const part of copiedFiles) cpSync(part, join(folder, part), { recursive: true });
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  // The target must be absolute, since a relative one would be looked up from `folder`.
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  execFileSync('npx', ['expo', 'prebuild', '--no-install'], { cwd: folder, stdio: 'inherit' });
}

function throwUnless(condition, problem) {
  if (!condition) throw new Error(problem);
}

/**
 * Asks the autolinking tool which packages it would link, and runs it inside `folder` so that it
 * reads the copied `react-native.config.js`. Firebase must be linked exactly where its file was
 * added: for `android`, true on Android and false on iOS; for `none`, false on both.
 */
function checkFirebase(folder, firebasePlatform) {
  for (const platform of ['android', 'ios']) {
    const autolinkingCommand = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', platform];
    const { dependencies } = JSON.parse(execFileSync('npx', autolinkingCommand, { cwd: folder, encoding: 'utf8' }));
    const isLinked = Object.keys(dependencies).some((name) => name.startsWith('@react-native-firebase/'));
    throwUnless(
      isLinked === (platform === firebasePlatform),
      `With the Firebase file for ${firebasePlatform}, the ${platform} project contains Firebase: ${isLinked}`,
    );
  }
}

/** The iOS project needs two copies of the Firebase file: one for the app, and one for the upload of crash symbols. */
function checkIosFirebaseFile(folder, isExpected) {
  for (const folderOfFile of [IOSConfig.Paths.getSourceRoot(folder), join(folder, 'ios')]) {
    const isCopied = existsSync(join(folderOfFile, 'GoogleService-Info.plist'));
    throwUnless(isCopied === isExpected, `The Firebase file for iOS is in ${folderOfFile}: ${isCopied}`);
  }
}

function checkAndroid(folder) {
  const manifest = readFileSync(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
  // Elements with `tools:node="remove"` take a permission out, so they don't count as requests.
  // Only the last part of a name is kept: `android.permission.VIBRATE` becomes `VIBRATE`, as in
  // `allowedPermissions`.
  const requestedPermissions = manifest
    .match(/<uses-permission[^>]+>/g)
    .filter((element) => !element.includes('tools:node="remove"'))
    .map((element) => element.match(/android:name="[\w.]+\.(\w+)"/)[1]);
  const unexpectedPermissions = requestedPermissions.filter((permission) => !allowedPermissions.includes(permission));
  throwUnless(
    unexpectedPermissions.length === 0,
    `The Android project requests permissions that the app doesn't need: ${unexpectedPermissions.join(', ')}`,
  );
  // Without `tools:remove`, a library's `neverForLocation` flag could be merged into this element,
  // and Android then filters some beacons out of the scan results.
  const [scan] = manifest.match(/<uses-permission[^>]+BLUETOOTH_SCAN[^>]+>/);
  throwUnless(
    scan.includes('tools:remove="android:usesPermissionFlags"'),
    'Android would leave the beacons at the doors out of Bluetooth scans',
  );
  throwUnless(manifest.includes('android:screenOrientation="portrait"'), 'The Android app would start in landscape');
  const theme = readFileSync(join(folder, 'android/app/src/main/res/values/styles.xml'), 'utf8');
  const disabledLightBar = /"android:(enforceNavigationBarContrast|windowLightNavigationBar)"[^>]*>false</g;
  throwUnless(
    theme.match(disabledLightBar)?.length === 2,
    'Android would show a white navigation bar below the dark app',
  );
  const activity = readFileSync(AndroidConfig.Paths.getProjectFilePath(folder, 'MainActivity'), 'utf8');
  // The intent must be replaced before `super.onCreate`, and only if there is a saved state, which
  // means that Android is recreating the activity. `[^}]+` keeps the match from running past a
  // closing brace.
  const clearedIntent = /savedInstanceState: Bundle[^}]+savedInstanceState != null\) setIntent\([^}]+super\.onCreate/;
  throwUnless(
    clearedIntent.test(activity),
    'Android would open an old notification or link again when it restarts the app',
  );
}

function checkIos(folder) {
  const settings = readFileSync(join(IOSConfig.Paths.getSourceRoot(folder), 'Info.plist'), 'utf8');
  // The lazy match ends at the first `</array>`, so that no other key's values are included, and
  // the flag `s` lets it span several lines.
  const [declaredLanguages] = settings.match(/(?<=<key>CFBundleLocalizations<\/key>\s*)<array>.*?<\/array>/s) ?? [''];
  // A file `sv-SE.ts` would give `sv`, and files with other kinds of names give nothing.
  const languages = readdirSync('src/translations').flatMap((file) => file.match(/^([a-z]{2})-\w+\.ts$/)?.[1] ?? []);
  // The tag is left open, so `<string>sv-SE` would also declare `sv`.
  const missingLanguages = languages.filter((language) => !declaredLanguages.includes(`<string>${language}`));
  throwUnless(
    missingLanguages.length === 0,
    `The iOS project doesn't declare the languages ${missingLanguages.join(', ')}`,
  );
  throwUnless(/<key>UIRequiresFullScreen<\/key>\s*<true\/>/.test(settings), 'iPads would rotate the app');
  // The final `<` marks the end of the name, so a longer one such as
  // `UIInterfaceOrientationMaskPortraitUpsideDown` doesn't pass.
  throwUnless(
    settings.includes('<string>UIInterfaceOrientationMaskPortrait<'),
    'The iPhone app would start in landscape',
  );
  throwUnless(
    settings.includes('<key>UIApplicationSceneManifest<'),
    'iOS 27 would stop the app at launch, because it lacks scene support',
  );
}

const [parent] = process.argv.slice(2);
// Each round gets its own folder below `parent`. The first failed check throws and ends the
// script, so later rounds don't run.
for (const [firebasePlatform, files] of Object.entries(firebaseFiles)) {
  const folder = join(parent, firebasePlatform);
  generateProjects(folder, files);
  checkFirebase(folder, firebasePlatform);
  checkIosFirebaseFile(folder, firebasePlatform === 'ios');
  checkAndroid(folder);
  checkIos(folder);
}
