import { readdirSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';
import { findBarriers } from './findBarriers';

/** Those that begin with a capital help the others. */
const files = readdirSync('src/gallery/samples').flatMap((name) => name.match(/^([a-z]\w+)\.tsx$/)?.[1] ?? []);

let gallery: Awaited<ReturnType<typeof startClubServer>>;
test.beforeAll(async () => {
  gallery = await startClubServer({ port: 0, app: 'dist/gallery' });
});
test.afterAll(() => gallery.stop());

const open = async (page: Page, file: string) => {
  await page.goto(`${gallery.address}/?file=${file}`);
  await expect(page.getByRole('heading').first()).toBeVisible();
};

for (const file of files) {
  test(`the ${file} of the kit can be used without seeing, and every dialog among them`, async ({ page }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await open(page, file);
    expect.soft(await findBarriers(page)).toEqual([]);

    const openers = page.getByTestId('opens a dialog');
    for (let index = 0; index < (await openers.count()); index += 1) {
      const title = await openers.nth(index).innerText();
      await openers.nth(index).getByRole('button').click();
      const dialog = page.getByRole('dialog');
      await expect.soft(dialog, title).toHaveAccessibleName(/\w/);
      expect.soft(await findBarriers(page, '[role=dialog]'), title).toEqual([]);
      await page.keyboard.press('Escape');
      await expect(dialog, title).toHaveCount(0);
    }
    expect(errors).toEqual([]);
  });
}

test('every kit piece can be seen', async ({ page }) => {
  await page.goto(gallery.address);
  const published = (await page.getByTestId('published').innerText()).split(' ');
  const shown: string[] = [];
  for (const file of files) {
    await open(page, file);
    shown.push(...(await page.getByRole('heading').allTextContents()));
  }
  expect(published.filter((piece) => !shown.includes(piece))).toEqual([]);
});
