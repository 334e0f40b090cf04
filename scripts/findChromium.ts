import { execFileSync } from 'node:child_process';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const lookUp = (name: string) => {
  try {
    return execFileSync('which', [name], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim();
  } catch {
    return undefined;
  }
};

/** A browser named in the setting CHROMIUM, else one on the PATH, else Playwright's own. */
export const findChromium = () => process.env.CHROMIUM || names.map(lookUp).find(Boolean);
