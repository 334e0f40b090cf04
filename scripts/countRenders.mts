/** Counts how many components render during startup and for a typed letter. Unlike times, these numbers are the same on
 * every run. */
import type { Browser, Page } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';

const getRenderCount = (page: Page) => page.evaluate(() => Reflect.get(globalThis, 'renderCount') as number);

/** Waits until nothing has rendered for 400 ms, and returns the number of renders since the page was loaded. */
const waitUntilIdle = async (page: Page) => {
  let previousCount = -1;
  for (let count = await getRenderCount(page); count !== previousCount; count = await getRenderCount(page)) {
    previousCount = count;
    await page.waitForTimeout(400);
  }
  return previousCount;
};

export const countRenders = async (
  browser: Browser,
  app: string,
  logIn: (page: Page, address: string) => Promise<void>,
) => {
  const club = await startClubServer({ port: 0, webAppFolder: app });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript({ path: 'scripts/renderCounter.js' });
  await page.goto(club.address);
  const name = page.getByLabel('E-mail or member number');
  await name.click();
  const login = await waitUntilIdle(page);
  await page.keyboard.type('a');
  const letter = (await waitUntilIdle(page)) - login;

  await logIn(page, club.address);
  await page.goto(club.address);
  await page.getByTestId('Opening Week').first().waitFor();
  const explore = await waitUntilIdle(page);
  await context.close();
  await club.stop();
  return [
    `Components rendered until the login page: ${login}`,
    `Components rendered for a typed letter: ${letter}`,
    `Components rendered until the Explore tab, logged in: ${explore}`,
  ];
};
