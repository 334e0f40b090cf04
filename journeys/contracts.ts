import { expect, type Page } from '@playwright/test';

/** Signs a contract, which opens in a separate browser window, and closes the window to return to the app. */
export const signContract = async (app: Page, openContract: () => Promise<void>) => {
  const newPage = app.context().waitForEvent('page');
  await openContract();
  const contract = await newPage;
  await contract.getByRole('button', { name: 'Sign' }).click();
  await expect(contract.getByText('Signed. Thank you!')).toBeVisible();
  await contract.close();
};
