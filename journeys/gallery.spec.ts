import { readdirSync, readFileSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';
import { findBarriers } from './findAccessibilityIssues';

/** Those that begin with a capital help the others. */
const files = readdirSync('src/gallery/samples').flatMap((name) => name.match(/^([a-z][\w-]+)\.tsx$/)?.[1] ?? []);

let gallery: Awaited<ReturnType<typeof startClubServer>>;
test.beforeAll(async () => {
  gallery = await startClubServer({ port: 0, app: 'dist/gallery' });
});
test.afterAll(() => gallery.stop());

const open = async (page: Page, file: string) => {
  await page.goto(`${gallery.address}/?file=${file}`);
  await expect(page.getByRole('heading').first()).toBeVisible();
};

/** The room of the dialogs is looked at in parts, side by side. */
const parts = files.flatMap((file) => (file === 'dialogs' ? [0, 1, 2, 3] : [0]).map((first) => ({ file, first })));

for (const { file, first } of parts) {
  const step = parts.filter((part) => part.file === file).length;
  const name = step > 1 ? `${file} (${first + 1} of ${step})` : file;
  test(`the ${name} of the kit can be used without seeing, and every dialog among them`, async ({ page }) => {
    test.slow(); // a dialog comes, is looked through and goes in more than a second
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await open(page, file);
    expect.soft(await findBarriers(page)).toEqual([]);

    const openers = page.getByTestId('opens a dialog');
    for (let index = first; index < (await openers.count()); index += step) {
      const title = await openers.nth(index).innerText();
      if (/^interrupted$/i.test(title)) continue; // the same dialog as others, but it comes and goes by itself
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

const rooms = readdirSync('src/ui-kit').filter((name) => !name.includes('.'));
/** A folder each, and what the catalogues call them. */
const pieces = [
  ...rooms.flatMap((room) => readdirSync(`src/ui-kit/${room}`).filter((name) => /^[A-Z]\w+$/.test(name))),
  ...['Core', 'Component', 'Composite'].flatMap((catalogue) =>
    [...readFileSync(`src/ui-kit/${catalogue}Catalogue.ts`, 'utf8').matchAll(/(\w+) } from/g)].map(([, name]) => name),
  ),
];

test('every kit piece is found on the first page', async ({ page }) => {
  await page.goto(gallery.address);
  await page.getByRole('link').first().waitFor();
  const shown = await page.getByRole('link').allTextContents();
  expect(pieces.filter((piece) => !shown.includes(piece ?? ''))).toEqual([]);
});
