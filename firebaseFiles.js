const { existsSync } = require('node:fs');
const { join } = require('node:path');

const getPathIfPresent = (file) => (existsSync(join(__dirname, file)) ? `./${file}` : undefined);

/** The club's Firebase settings for each platform, or undefined. A build contains Firebase only if the file for its
 * platform exists. */
module.exports = {
  android: getPathIfPresent('google-services.json'),
  ios: getPathIfPresent('GoogleService-Info.plist'),
};
