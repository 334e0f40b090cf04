import { expect, type Page } from '@playwright/test';

/** Contracts open in a browser of their own, which the member closes to come back. */
export const signContract = async (app: Page, open: () => Promise<void>) => {
  const opened = app.context().waitForEvent('page');
  await open();
  const contract = await opened;
  await contract.getByRole('button', { name: 'Sign' }).click();
  await expect(contract.getByText('Signed. Thank you!')).toBeVisible();
  await contract.close();
};
