/** Writes the Android project into a folder of its own, to prove that it can be written and what it asks members for. */
import { execFileSync } from 'node:child_process';
import { cpSync, mkdirSync, readFileSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';

/** Doors are found and opened, bookings noted in the calendar, and messages felt. */
const used = `ACCESS_COARSE_LOCATION ACCESS_FINE_LOCATION BLUETOOTH BLUETOOTH_ADMIN BLUETOOTH_CONNECT BLUETOOTH_SCAN
  INTERNET READ_CALENDAR VIBRATE WRITE_CALENDAR`.split(/\s+/);

const [folder] = process.argv.slice(2);
mkdirSync(folder, { recursive: true });
for (const part of ['app.json', 'app.config.js', 'package.json', 'index.ts', 'src/assets']) {
  cpSync(part, join(folder, part), { recursive: true });
}
symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
execFileSync('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install'], { cwd: folder, stdio: 'inherit' });

const manifest = readFileSync(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
const asked = manifest
  .match(/<uses-permission[^>]+>/g)
  .filter((element) => !element.includes('tools:node="remove"'))
  .map((element) => element.match(/android:name="[\w.]+\.(\w+)"/)[1]);
const unused = asked.filter((permission) => !used.includes(permission));
if (unused.length > 0) throw new Error(`Android asks for what the app does not use: ${unused.join(', ')}`);
