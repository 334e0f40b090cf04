/** `npm run bench`: measures the app's startup time and size, compared with an empty page that the same tools have
 * built. Then it counts renders, and measures how smoothly long lists scroll. */
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, type BrowserContext, chromium, type Page } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';
import { countRenders } from './countRenders.mts';
import { findChromium } from './findChromium';
import { measureLists } from './measureLists.mts';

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
  if (!file) throw new Error(`No file in ${folder} has the expected name`);
  return readFileSync(join(folder, file));
};

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

type Start = { context: BrowserContext; address: string; selector: string };

/** Returns a script that sets `visibleAt` to the time when the element becomes visible. It runs in the page, because
 * Playwright would notice the element too late. */
const recordWhenVisible = (selector: string) => `
  const checkAgain = () => requestAnimationFrame(document.querySelector('${selector}') ? recordTime : checkAgain);
  const recordTime = () => { globalThis.visibleAt = performance.now(); };
  checkAgain();
`;

/** Opens a page, and returns how many milliseconds it takes until the element is visible. */
const measureStart = async ({ context, address, selector }: Start) => {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.addInitScript(recordWhenVisible(selector));
  await page.goto(address, { waitUntil: 'commit' });
  const visibleAt = await page.waitForFunction('globalThis.visibleAt', undefined, { polling: 50 });
  const duration = Number(await visibleAt.jsonValue());
  await page.close();
  return duration;
};

/** Returns the median startup times of the empty page, the login page and the Explore tab. Measures them in turn, so
 * that other load on the machine affects all of them equally. */
const measureStarts = async (browser: Browser, emptyAppFolder: string, appFolder: string) => {
  const servers = await Promise.all(
    [emptyAppFolder, appFolder].map((folder) => startClubServer({ port: 0, webAppFolder: folder })),
  );
  const [emptyAppAddress = '', appAddress = ''] = servers.map(({ address }) => address);
  const createContext = () => browser.newContext({ viewport: { width: 390, height: 844 } });
  const memberContext = await createContext();
  const firstPage = await memberContext.newPage();
  await logIn(firstPage, appAddress);
  await firstPage.close();
  const starts = [
    { context: await createContext(), address: emptyAppAddress, selector: '#root [dir="auto"]' },
    { context: await createContext(), address: appAddress, selector: '[data-testid="test:id/login_view"]' },
    { context: memberContext, address: appAddress, selector: '[data-testid="Opening Week"]' },
  ].map((start) => ({ ...start, times: [] as number[] }));
  for (const start of starts) await measureStart(start); // the first visit fills the caches
  for (let run = 0; run < RUNS; run++) {
    for (const start of starts) start.times.push(await measureStart(start));
  }
  await Promise.all(starts.map(({ context }) => context.close()));
  await Promise.all(servers.map(({ stop }) => stop()));
  return starts.map(({ times }) => median(times));
};

const logIn = async (page: Page, address: string) => {
  await page.goto(address);
  await page.getByLabel('E-mail or member number').fill('anna@otter.test');
  await page.getByLabel('Password', { exact: true }).fill('Sunny-Day-7');
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await page.getByRole('button', { name: 'MISS OUT' }).click();
  await page.getByTestId('Opening Week').first().waitFor();
};

/** Returns the compressed size in bytes of all scripts that the page loads at the start. */
const getScriptSize = (folder: string) => {
  const scripts = readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g);
  return [...scripts].reduce((sum, [, path = '']) => sum + gzipSync(readFileSync(join(folder, path))).length, 0);
};

const main = async () => {
  const [emptyWeb, appWeb] = [build('web', 'empty'), build('web', 'app')];
  const browser = await chromium.launch({ executablePath: findChromium() });
  const [empty = 0, login = 0, explore = 0] = await measureStarts(browser, emptyWeb, appWeb);
  const lists = await measureLists(browser, appWeb, logIn);
  const renderCounts = await countRenders(browser, appWeb, logIn);
  await browser.close();

  const [emptyPhone, appPhone] = [build('android', 'empty'), build('android', 'app')];
  const getBytecodeSize = (folder: string) => findFile(folder, /\.hbc$/).length;

  const rows: [string, number, number][] = [
    ['Startup until the login page (ms)', login, empty],
    ['Startup until the Explore tab, logged in (ms)', explore, empty],
    [
      'Scripts loaded at startup in a browser, compressed (kB)',
      getScriptSize(appWeb) / 1000,
      getScriptSize(emptyWeb) / 1000,
    ],
    ['Android bytecode (kB)', getBytecodeSize(appPhone) / 1000, getBytecodeSize(emptyPhone) / 1000],
  ];
  for (const [label, app, emptyPage] of rows) {
    console.log(
      `${label}: ${Math.round(app)}, empty page ${Math.round(emptyPage)}, ratio ${(app / emptyPage).toFixed(2)}`,
    );
  }
  for (const line of [...renderCounts, ...lists]) console.log(line);
};

void main();
