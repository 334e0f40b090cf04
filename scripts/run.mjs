/** Runs Node scripts side by side. All of them are stopped when one of them ends, or when this process or npm is
 * stopped. */
import { spawn } from 'node:child_process';

const children = [];
const stop = () => {
  for (const child of children) child.kill();
};
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);

// npm doesn't pass signals on, but when it is stopped, this process gets a new parent. So the parent is checked every
// second.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(), 1000).unref();

/** Starts Node with these arguments. Scripts aren't started with `npx`, because it doesn't pass signals on either. */
export const run = (args, settings) => {
  const child = spawn(process.execPath, args, { stdio: 'inherit', env: { ...process.env, ...settings } });
  children.push(child);
  child.on('exit', (code) => {
    process.exitCode ||= code ?? 0;
    stop();
  });
  return child;
};

export const runDemoClub = (settings) =>
  run(['--import', 'tsx', 'club-server/main.ts'], { OPEN_BROWSER: '1', ...settings });
