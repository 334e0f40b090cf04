/** Runs programmes of Node side by side. When one of them ends, or this process however it ends, none stays behind. */
import { spawn } from 'node:child_process';

const running = [];
const stop = () => {
  for (const child of running) child.kill();
};
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);

/** npm passes no signal on through its shell: an orphan notices by itself. */
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(), 1000).unref();

/** Without `npx` between, which would not pass a signal on either. */
export const run = (args, settings) => {
  const child = spawn(process.execPath, args, { stdio: 'inherit', env: { ...process.env, ...settings } });
  running.push(child);
  child.on('exit', (code) => {
    process.exitCode ||= code ?? 0;
    stop();
  });
  return child;
};

export const runClub = (settings) =>
  run(['--import', 'tsx', 'club-server/main.ts'], { OPEN_BROWSER: '1', ...settings });
