/** `npm test`: every check and test, side by side where they can be. What fails prints its output. */
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { builds, playedBuilds } from './exportWeb.mjs';
import { findOrInstallBrowser, installPackages } from './setUp.mjs';

installPackages();
findOrInstallBrowser();

const throwAway = mkdtempSync(join(tmpdir(), 'kobalune-'));
const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
const exportFor = (platform, folder) => `npx expo export --platform ${platform} --output-dir ${folder}`;

const failed = [];
const passed = [];
const check = (name, command, settings = {}) =>
  new Promise((resolve) => {
    const started = Date.now();
    const output = [];
    const child = spawn(command, { shell: true, env: { ...process.env, ...settings } });
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => output.push(text));
    child.on('exit', (code) => {
      const isGood = code === 0;
      (isGood ? passed : failed).push(name);
      console.log(`${isGood ? '✓' : '✗'} ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
      if (!isGood || process.env.VERBOSE) console.log(Buffer.concat(output).toString());
      resolve(isGood);
    });
  });

const journeys = async () => {
  const built = await Promise.all(
    playedBuilds.map((name) =>
      check(`${name} build`, exportFor('web', `dist/${name}`), { ...offline, ...builds[name] }),
    ),
  );
  if (built.every(Boolean)) await check('browser journeys', 'npx playwright test');
};
const phones = async () => {
  await check('Android build', exportFor('android', join(throwAway, 'android')), offline);
  await check('iOS build', exportFor('ios', join(throwAway, 'ios')), offline);
  await check('Android and iOS projects', `node scripts/prebuild.mjs ${join(throwAway, 'projects')}`, offline);
};

await Promise.all([
  check('types', 'npx tsc --noEmit'),
  check('lint and format', 'npx biome ci --colors=off .'),
  check('import arrows', 'npx depcruise src club-server --output-type err-long'),
  check('files, exports and packages in use', 'npx knip'),
  check('unit tests', 'npx jest --maxWorkers=4'),
  journeys(),
  phones(),
]);

rmSync(throwAway, { recursive: true, force: true });
if (failed.length) console.log(`Failed: ${failed.join(', ')}`);
console.log(`${passed.length} passed, ${failed.length} failed`);
process.exit(failed.length ? 1 : 0);
