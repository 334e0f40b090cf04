import AxeBuilder from '@axe-core/playwright';
import { expect, test } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';

test('every kit piece can be seen in its states, and used without seeing', async ({ page }) => {
  test.setTimeout(120_000);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  const { address, stop } = await startClubServer({ port: 0, app: 'dist/gallery' });
  await page.goto(address);
  await page.getByRole('link').first().waitFor();
  const files = await page.getByRole('link').allTextContents();
  expect(files.length).toBeGreaterThan(0);

  for (const file of files) {
    await page.goto(`${address}/?file=${file}`);
    await expect(page.getByRole('heading').first()).toBeVisible();
    // Contrast follows the colours that a club chooses for its theme.
    const { violations } = await new AxeBuilder({ page }).disableRules(['color-contrast']).analyze();
    const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    expect
      .soft(
        grave.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`)),
        file,
      )
      .toEqual([]);
  }
  expect(errors).toEqual([]);
  await stop();
});
