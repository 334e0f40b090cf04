/** How much a start and a typed letter make the app draw. Unlike times, these figures are the same on every run. */
import type { Browser, Page } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';

const readDrawings = (page: Page) => page.evaluate(() => Reflect.get(globalThis, 'drawings') as number);

/** Until nothing more is drawn for a moment. */
const settle = async (page: Page) => {
  let last = -1;
  for (let drawn = await readDrawings(page); drawn !== last; drawn = await readDrawings(page)) {
    last = drawn;
    await page.waitForTimeout(400);
  }
  return last;
};

export const measureDrawings = async (
  browser: Browser,
  app: string,
  logIn: (page: Page, address: string) => Promise<void>,
) => {
  const club = await startClubServer({ port: 0, app });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript({ path: 'scripts/renderCounter.js' });
  await page.goto(club.address);
  const name = page.getByLabel('E-mail or member number');
  await name.click();
  const login = await settle(page);
  await page.keyboard.type('a');
  const letter = (await settle(page)) - login;

  await logIn(page, club.address);
  await page.goto(club.address);
  await page.getByTestId('Opening Week').first().waitFor();
  const explore = await settle(page);
  await context.close();
  await club.stop();
  return [
    `Components drawn until the login screen: ${login}`,
    `Components drawn for a typed letter: ${letter}`,
    `Components drawn until the Explore tab, logged in: ${explore}`,
  ];
};
