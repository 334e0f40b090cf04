/** `npm run dev`: the demo club, and the app with hot reload beside it. */
import { spawn } from 'node:child_process';
import { installPackages } from './setUp.mjs';

const CLUB = 'http://localhost:8080';

installPackages();
const run = (command, settings) =>
  spawn('npx', command.split(' '), { stdio: 'inherit', env: { ...process.env, ...settings } });
const club = run('tsx club-server/main.ts', { PORT: '8080' });
run('expo start --web', { EXPO_PUBLIC_CLUB_HOST: CLUB, EXPO_PUBLIC_ENV_TYPE: 'development' }).on('exit', () =>
  club.kill(),
);
