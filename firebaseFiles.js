const { existsSync } = require('node:fs');
const { join } = require('node:path');

const ifThere = (file) => (existsSync(join(__dirname, file)) ? `./${file}` : undefined);

/** With these the club's own Firebase joins a build; most builds have none. */
module.exports = { android: ifThere('google-services.json'), ios: ifThere('GoogleService-Info.plist') };
