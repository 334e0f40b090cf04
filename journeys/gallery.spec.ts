import { readdirSync, readFileSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';
import { findAccessibilityIssues } from './findAccessibilityIssues';

/** The names of the sample files. Leaves out files that begin with a capital: they hold components for the samples. */
const sampleFiles = readdirSync('src/gallery/samples').flatMap((name) => name.match(/^([a-z][\w-]+)\.tsx$/)?.[1] ?? []);

let galleryServer: Awaited<ReturnType<typeof startClubServer>>;
test.beforeAll(async () => {
  galleryServer = await startClubServer({ port: 0, webAppFolder: 'dist/gallery' });
});
test.afterAll(() => galleryServer.stop());

const openSample = async (page: Page, file: string) => {
  await page.goto(`${galleryServer.address}/?file=${file}`);
  await expect(page.getByRole('heading').first()).toBeVisible();
};

/** One test for each sample file. Only the dialogs are split among four tests, which run in parallel: each starts with
 * its `firstDialog` and checks every fourth one. */
const testParts = sampleFiles.flatMap((file) =>
  (file === 'dialogs' ? [0, 1, 2, 3] : [0]).map((firstDialog) => ({ file, firstDialog })),
);

for (const { file, firstDialog } of testParts) {
  const partCount = testParts.filter((part) => part.file === file).length;
  const name = partCount > 1 ? `${file} (${firstDialog + 1} of ${partCount})` : file;
  test(`the gallery's samples of ${name}, and the dialogs they open, pass the accessibility checks`, async ({
    page,
  }) => {
    test.slow(); // opening, checking and closing a dialog takes more than a second
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await openSample(page, file);
    expect.soft(await findAccessibilityIssues(page)).toEqual([]);

    const dialogSamples = page.getByTestId('opens a dialog');
    for (let index = firstDialog; index < (await dialogSamples.count()); index += partCount) {
      const title = await dialogSamples.nth(index).innerText();
      if (/^interrupted$/i.test(title)) continue; // a dialog like the others, but it opens and closes by itself
      await dialogSamples.nth(index).getByRole('button').click();
      const dialog = page.getByRole('dialog');
      await expect.soft(dialog, title).toHaveAccessibleName(/\w/);
      expect.soft(await findAccessibilityIssues(page, '[role=dialog]'), title).toEqual([]);
      await page.keyboard.press('Escape');
      await expect(dialog, title).toHaveCount(0);
    }
    expect(errors).toEqual([]);
  });
}

const kitFolders = readdirSync('src/ui-kit').filter((name) => !name.includes('.'));
/** The names of all UI kit components, taken from their folders and from the catalogues' exports. */
const componentNames = [
  ...kitFolders.flatMap((folder) => readdirSync(`src/ui-kit/${folder}`).filter((name) => /^[A-Z]\w+$/.test(name))),
  ...['Core', 'Component', 'Composite'].flatMap((catalogue) =>
    [...readFileSync(`src/ui-kit/${catalogue}Catalogue.ts`, 'utf8').matchAll(/(\w+) } from/g)].map(([, name]) => name),
  ),
];

test("every UI kit component is listed on the gallery's first page", async ({ page }) => {
  await page.goto(galleryServer.address);
  await page.getByRole('link').first().waitFor();
  const listedNames = await page.getByRole('link').allTextContents();
  expect(componentNames.filter((name) => !listedNames.includes(name ?? ''))).toEqual([]);
});
