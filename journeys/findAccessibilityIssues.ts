import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** What keeps somebody from using the page without seeing it. Contrast follows the colours that a club chooses. */
export const findBarriers = async (page: Page, part = 'html') => {
  // Until it has faded in, a dialog is none yet.
  await expect(page.locator('[aria-modal]:not([role])')).toHaveCount(0);
  const { violations } = await new AxeBuilder({ page }).include(part).disableRules(['color-contrast']).analyze();
  const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  return grave.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
};
