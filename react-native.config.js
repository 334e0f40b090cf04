const firebaseFiles = require('./firebaseFiles');

/** Null leaves a package out of a platform's build. */
const ios = firebaseFiles.ios ? {} : null;
const ifFirebaseIsUsed = { platforms: { android: firebaseFiles.android ? {} : null, ios } };

module.exports = {
  dependencies: {
    '@react-native-firebase/analytics': ifFirebaseIsUsed,
    '@react-native-firebase/app': ifFirebaseIsUsed,
    '@react-native-firebase/crashlytics': ifFirebaseIsUsed,
    // Never on Android, where it would receive the push messages instead of `expo-notifications`.
    '@react-native-firebase/messaging': { platforms: { android: null, ios } },
  },
};
