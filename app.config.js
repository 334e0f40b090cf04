const { existsSync } = require('node:fs');

const googleServices = { android: './google-services.json', ios: './GoogleService-Info.plist' };

/** Analytics and crash reports join a build only when the club's services file is there. */
module.exports = ({ config }) => {
  const hasServices = existsSync(googleServices.android) || existsSync(googleServices.ios);
  if (!hasServices) return config;
  return {
    ...config,
    android: { ...config.android, googleServicesFile: googleServices.android },
    ios: { ...config.ios, googleServicesFile: googleServices.ios },
    plugins: [...config.plugins, '@react-native-firebase/app', '@react-native-firebase/crashlytics'],
  };
};
