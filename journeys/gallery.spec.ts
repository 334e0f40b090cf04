import { expect, test } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';
import { findBarriers } from './findBarriers';

test('every kit piece can be seen in its states, and used without seeing', async ({ page }) => {
  test.setTimeout(120_000);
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
  }
  expect(published.filter((piece) => !shown.has(piece))).toEqual([]);
  expect(errors).toEqual([]);
  await stop();
});
