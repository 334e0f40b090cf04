import { execFileSync } from 'node:child_process';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const findOnPath = (name: string) => {
  try {
    return execFileSync('which', [name], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim();
  } catch {
    return undefined;
  }
};

/** Returns the path of a browser: the one in the environment variable `CHROMIUM`, or else one from the `PATH`. If there
 * is none, returns undefined, and Playwright uses its own browser. */
export const findChromium = () => process.env.CHROMIUM || names.map(findOnPath).find(Boolean);
