/** Start-up and size, each as a ratio to an empty page built by the same toolchain; then how the long lists feel. */
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, type BrowserContext, chromium, type Page } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';
import { measureDrawings } from './countRenders.mts';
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
  if (!file) throw new Error(`${folder} holds no such file`);
  return readFileSync(join(folder, file));
};

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

type Start = { context: BrowserContext; address: string; mark: string };

/** Notes in the page itself when the element is there and drawn: questions from outside would come too late. */
const noteWhenShown = (mark: string) => `
  const look = () => requestAnimationFrame(document.querySelector('${mark}') ? note : look);
  const note = () => { globalThis.shownAt = performance.now(); };
  look();
`;

/** Milliseconds from opening the address until the awaited element shows. */
const timeStart = async ({ context, address, mark }: Start) => {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.addInitScript(noteWhenShown(mark));
  await page.goto(address, { waitUntil: 'commit' });
  const shown = await page.waitForFunction('globalThis.shownAt', undefined, { polling: 50 });
  const duration = Number(await shown.jsonValue());
  await page.close();
  return duration;
};

/** All pages take turns, so that whatever else the machine does strikes them alike. */
const measureStarts = async (browser: Browser, emptyApp: string, app: string) => {
  const servers = await Promise.all([emptyApp, app].map((folder) => startClubServer({ port: 0, app: folder })));
  const [empty = '', club = ''] = servers.map(({ address }) => address);
  const open = () => browser.newContext({ viewport: { width: 390, height: 844 } });
  const member = await open();
  const firstPage = await member.newPage();
  await logIn(firstPage, club);
  await firstPage.close();
  const starts = [
    { context: await open(), address: empty, mark: '#root [dir="auto"]' },
    { context: await open(), address: club, mark: '[data-testid="test:id/login_view"]' },
    { context: member, address: club, mark: '[data-testid="Opening Week"]' },
  ].map((start) => ({ ...start, times: [] as number[] }));
  for (const start of starts) await timeStart(start); // the first visit fills the caches
  for (let run = 0; run < RUNS; run++) {
    for (const start of starts) start.times.push(await timeStart(start));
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

/** All that the page asks for before it starts. */
const scriptSize = (folder: string) => {
  const scripts = readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g);
  return [...scripts].reduce((sum, [, path = '']) => sum + gzipSync(readFileSync(join(folder, path))).length, 0);
};

const main = async () => {
  const [emptyWeb, appWeb] = [build('web', 'empty'), build('web', 'app')];
  const browser = await chromium.launch({ executablePath: findChromium() });
  const [empty = 0, login = 0, explore = 0] = await measureStarts(browser, emptyWeb, appWeb);
  const lists = await measureLists(browser, appWeb, logIn);
  const drawings = await measureDrawings(browser, appWeb, logIn);
  await browser.close();

  const [emptyPhone, appPhone] = [build('android', 'empty'), build('android', 'app')];
  const bytecodeSize = (folder: string) => findFile(folder, /\.hbc$/).length;

  const rows: [string, number, number][] = [
    ['Start to the login screen (ms)', login, empty],
    ['Start to the Explore tab, logged in (ms)', explore, empty],
    ['Web scripts at the start, compressed (kB)', scriptSize(appWeb) / 1000, scriptSize(emptyWeb) / 1000],
    ['Android bytecode (kB)', bytecodeSize(appPhone) / 1000, bytecodeSize(emptyPhone) / 1000],
  ];
  for (const [what, app, nothing] of rows) {
    console.log(`${what}: ${Math.round(app)}, empty page ${Math.round(nothing)}, ratio ${(app / nothing).toFixed(2)}`);
  }
  for (const line of [...drawings, ...lists]) console.log(line);
};

void main();
