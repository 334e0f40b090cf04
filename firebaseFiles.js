const { existsSync } = require('node:fs');
const { join } = require('node:path');

const getPathIfPresent = (file) => (existsSync(join(__dirname, file)) ? `./${file}` : undefined);

/** The path of the club's Firebase file for each platform, or undefined if there is none. Without the file for its
 * platform, a build doesn't contain Firebase. */
module.exports = {
  android: getPathIfPresent('google-services.json'),
  ios: getPathIfPresent('GoogleService-Info.plist'),
};
