/** `npm start`: everything a fresh clone needs, then the app with its club at one local address. */
import { spawn } from 'node:child_process';
import { exportWeb } from './exportWeb.mjs';
import { installPackages } from './setUp.mjs';

installPackages();
exportWeb('web', { EXPO_PUBLIC_ENV_TYPE: 'development' });
spawn('npx', ['tsx', 'club-server/main.ts'], { stdio: 'inherit', env: { ...process.env, OPEN_BROWSER: '1' } }).on(
  'exit',
  (code) => process.exit(code ?? 0),
);
