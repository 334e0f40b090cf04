const firebaseFiles = require('./firebaseFiles');

/** Null leaves a package out of the platform's build. */
const ios = firebaseFiles.ios ? {} : null;
const onBoth = { platforms: { android: firebaseFiles.android ? {} : null, ios } };

module.exports = {
  dependencies: {
    '@react-native-firebase/analytics': onBoth,
    '@react-native-firebase/app': onBoth,
    '@react-native-firebase/crashlytics': onBoth,
    // On Android it would take the messages from expo-notifications.
    '@react-native-firebase/messaging': { platforms: { android: null, ios } },
  },
};
