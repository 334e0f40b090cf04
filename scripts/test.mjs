/** `npm test`: runs all checks and tests, in parallel where possible. Prints the output of those that fail. */
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { builds, journeyBuilds } from './exportWeb.mjs';
import { findOrInstallBrowser, installPackages } from './setUp.mjs';

// Both run to their end before any check starts, because the checks use the installed tools and
// the journeys need a browser.
installPackages();
findOrInstallBrowser();

const temporaryFolder = mkdtempSync(join(tmpdir(), 'kobalune-'));
const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
const getExportCommand = (platform, folder) => `npx expo export --platform ${platform} --output-dir ${folder}`;

const failed = [];
const passed = [];
/** Runs a command, and prints and returns whether it has succeeded. */
const check = (name, command, settings = {}) =>
  new Promise((resolve) => {
    const startTime = Date.now();
    // Output is held back as chunks and printed in one piece, so that checks running at the same
    // time don't mix their lines.
    const output = [];
    const child = spawn(command, { shell: true, env: { ...process.env, ...settings } });
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => output.push(text));
    child.on('exit', (code) => {
      // A process ended by a signal has the code null, which counts as failed.
      const hasPassed = code === 0;
      (hasPassed ? passed : failed).push(name);
      console.log(`${hasPassed ? '✓' : '✗'} ${name} (${Math.round((Date.now() - startTime) / 1000)} s)`);
      if (!hasPassed || process.env.VERBOSE) console.log(Buffer.concat(output).toString());
      // A failure resolves to false instead of rejecting. So `Promise.all` waits for the other
      // checks too, and the summary and the removal of the temporary folder are still reached.
      resolve(hasPassed);
    });
  });

const buildAndRunJourneys = async () => {
  const buildResults = await Promise.all(
    journeyBuilds.map((name) =>
      check(`${name} build`, getExportCommand('web', `dist/${name}`), { ...offline, ...builds[name] }),
    ),
  );
  // Without all builds the journeys are skipped, and then appear neither among the passed nor
  // among the failed checks. The failed build already makes the whole run fail.
  if (buildResults.every(Boolean)) await check('browser journeys', 'npx playwright test');
};
const buildForPhones = async () => {
  // These run one after the other, but their results are ignored, so a failed Android build
  // doesn't keep the iOS build from being checked.
  await check('Android build', getExportCommand('android', join(temporaryFolder, 'android')), offline);
  await check('iOS build', getExportCommand('ios', join(temporaryFolder, 'ios')), offline);
  await check('Android and iOS projects', `node scripts/prebuild.mjs ${join(temporaryFolder, 'projects')}`, offline);
};

await Promise.all([
  check('types', 'npx tsc --noEmit'),
  check('lint and format', 'npx biome ci --colors=off .'),
  check('import directions', 'npx depcruise src club-server --output-type err-long'),
  check('files, exports and packages in use', 'npx knip'),
  check('unit tests', 'npx jest --maxWorkers=4'),
  buildAndRunJourneys(),
  buildForPhones(),
]);

rmSync(temporaryFolder, { recursive: true, force: true });
if (failed.length) console.log(`Failed: ${failed.join(', ')}`);
console.log(`${passed.length} passed, ${failed.length} failed`);
process.exit(failed.length ? 1 : 0);
