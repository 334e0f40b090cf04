/** `npm start`: installs the packages and builds the app if necessary, then starts the demo club, which also serves the
 * app. */
import { exportWeb } from './exportWeb.mjs';
import { runDemoClub } from './run.mjs';
import { installPackages } from './setUp.mjs';

installPackages();
await exportWeb('web');
runDemoClub();
