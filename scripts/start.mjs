/** `npm start`: everything a fresh clone needs, then the app with its club at one local address. */
import { exportWeb } from './exportWeb.mjs';
import { runClub } from './run.mjs';
import { installPackages } from './setUp.mjs';

installPackages();
await exportWeb('web');
runClub();
