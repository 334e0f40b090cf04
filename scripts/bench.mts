/** Start-up and size, each as a ratio to an empty page built by the same toolchain. */
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, type BrowserContext, chromium, type Page } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';
import { findChromium } from './findChromium';

const RUNS = 9;
const CPU_SLOWDOWN = 4;

const build = (platform: 'web' | 'android', name: 'app' | 'empty') => {
  const folder = join('dist', 'bench', `${platform}-${name}`);
  execFileSync('npx', ['expo', 'export', '--platform', platform, '--output-dir', folder], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_PUBLIC_BUILD: name === 'empty' ? 'empty' : '' },
    stdio: 'ignore',
  });
  return folder;
};

const findFile = (folder: string, name: RegExp) => {
  const file = readdirSync(folder, { recursive: true, encoding: 'utf8' }).find((path) => name.test(path));
  if (!file) throw new Error(`${folder} holds no such file`);
  return readFileSync(join(folder, file));
};

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Milliseconds from opening the address until the awaited thing shows. */
const timeStart = async (context: BrowserContext, address: string, isReady: (page: Page) => Promise<void>) => {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  const started = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await isReady(page);
  const duration = performance.now() - started;
  await page.close();
  return duration;
};

const measure = async (browser: Browser, app: string, isReady: (page: Page) => Promise<void>, isLoggedIn = false) => {
  const { address, stop } = await startClubServer({ port: 0, app });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  if (isLoggedIn) await logIn(context, address);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    if (!isLoggedIn) await context.clearCookies();
    times.push(await timeStart(context, address, isReady));
  }
  await context.close();
  await stop();
  return median(times);
};

const logIn = async (context: BrowserContext, address: string) => {
  const page = await context.newPage();
  await page.goto(address);
  await page.getByLabel('E-mail or member number').fill('anna@otter.test');
  await page.getByLabel('Password input field').fill('Sunny-Day-7');
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await page.getByRole('button', { name: 'MISS OUT' }).click();
  await seeExplore(page);
  await page.close();
};

const seeEmpty = (page: Page) => page.getByText('Empty').waitFor();
const seeLogin = (page: Page) => page.getByRole('button', { name: 'LOGIN' }).waitFor();
const seeExplore = (page: Page) => page.getByTestId('Opening Week').first().waitFor();

const main = async () => {
  const [emptyWeb, appWeb] = [build('web', 'empty'), build('web', 'app')];
  const browser = await chromium.launch({ executablePath: findChromium() });
  const empty = await measure(browser, emptyWeb, seeEmpty);
  const login = await measure(browser, appWeb, seeLogin);
  const explore = await measure(browser, appWeb, seeExplore, true);
  await browser.close();

  const [emptyPhone, appPhone] = [build('android', 'empty'), build('android', 'app')];
  const scriptSize = (folder: string) => gzipSync(findFile(folder, /index-.*\.js$/)).length;
  const bytecodeSize = (folder: string) => findFile(folder, /\.hbc$/).length;

  const rows: [string, number, number][] = [
    ['Start to the login screen (ms)', login, empty],
    ['Start to the Explore tab, logged in (ms)', explore, empty],
    ['Web script, compressed (kB)', scriptSize(appWeb) / 1000, scriptSize(emptyWeb) / 1000],
    ['Android bytecode (kB)', bytecodeSize(appPhone) / 1000, bytecodeSize(emptyPhone) / 1000],
  ];
  for (const [what, app, nothing] of rows) {
    console.log(`${what}: ${Math.round(app)}, empty page ${Math.round(nothing)}, ratio ${(app / nothing).toFixed(2)}`);
  }
};

void main();
