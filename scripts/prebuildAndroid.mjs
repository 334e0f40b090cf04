/** Writes the Android project into a folder of its own, to prove that it can be written. */
import { execFileSync } from 'node:child_process';
import { cpSync, mkdirSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';

const [folder] = process.argv.slice(2);
mkdirSync(folder, { recursive: true });
for (const part of ['app.json', 'app.config.js', 'package.json', 'index.ts', 'src/assets']) {
  cpSync(part, join(folder, part), { recursive: true });
}
symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
execFileSync('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install'], { cwd: folder, stdio: 'inherit' });
