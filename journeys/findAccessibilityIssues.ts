import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** Returns the serious accessibility issues of a page or of a part of it. Ignores contrast, because each club chooses
 * its own colours. */
export const findAccessibilityIssues = async (page: Page, selector = 'html') => {
  // A dialog gets its role only once it has faded in.
  await expect(page.locator('[aria-modal]:not([role])')).toHaveCount(0);
  const { violations } = await new AxeBuilder({ page }).include(selector).disableRules(['color-contrast']).analyze();
  const seriousViolations = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  return seriousViolations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
};
