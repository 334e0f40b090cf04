import { expect, type Page, test } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';
import { findBarriers } from './findBarriers';

/** Presses every button that opens a dialog, and reads each of them as it stands alone on the screen. */
const findBarriersInDialogs = async (page: Page) => {
  const found: string[] = [];
  const openers = page.getByTestId('opens a dialog');
  for (let index = 0; index < (await openers.count()); index += 1) {
    const title = await openers.nth(index).innerText();
    await openers.nth(index).getByRole('button').click();
    const dialog = page.getByRole('dialog');
    await expect.soft(dialog, title).toHaveAccessibleName(/\w/);
    found.push(...(await findBarriers(page, '[role=dialog]')).map((barrier) => `${title}: ${barrier}`));
    await page.keyboard.press('Escape');
    await expect.soft(dialog, title).toHaveCount(0);
  }
  return found;
};

test('every kit piece can be seen in its states, and used without seeing', async ({ page }) => {
  test.setTimeout(180_000);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  const { address, stop } = await startClubServer({ port: 0, app: 'dist/gallery' });
  await page.goto(address);
  await page.getByRole('link').first().waitFor();
  const files = await page.getByRole('link').allTextContents();
  const published = (await page.getByTestId('published').innerText()).split(' ');
  const shown = new Set<string>();

  for (const file of files) {
    await page.goto(`${address}/?file=${file}`);
    await expect(page.getByRole('heading').first()).toBeVisible();
    for (const piece of await page.getByRole('heading').allTextContents()) shown.add(piece);
    expect.soft(await findBarriers(page), file).toEqual([]);
    expect.soft(await findBarriersInDialogs(page), `dialogs of ${file}`).toEqual([]);
  }
  expect(published.filter((piece) => !shown.has(piece))).toEqual([]);
  expect(errors).toEqual([]);
  await stop();
});
