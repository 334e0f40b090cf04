/*
 * Ends a member's login on the server while the app is in use, and checks when and how the app
 * returns to the login page. Ordinary pages close as soon as the app notices. A payment in
 * progress, its receipt or a dialog about its failure must stay until the member has dealt with
 * it, and only then may the login page appear. The stored cart matters in most tests, because the
 * app's regular check of the cart is what reveals the ended login.
 */
import type { Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { confirmButton, createStoredCart, openCheckout, pressOnBankPage, tenClassCard } from './checkout';
import { type Club, expect, logIn, test } from './club';
import { press } from './memberPages';
import { navigateToScreen } from './openScreen';
import { goToMembershipPayment } from './signUp';

/** Ends the login on the server. The app notices this at its next check of the cart, after 30 seconds, and shows a
 * toast for 5 seconds. The clock skips only 31 seconds, so that the toast is still visible. */
const endLogin = async (app: Page, club: Club) => {
  await club.callControlApi('DELETE', '/tokens');
  await app.clock.fastForward(31_000);
};

const expectLoginPage = async (app: Page) => {
  // The message is a toast that disappears by itself, so it is checked before the button.
  await expect(app.getByTestId('You have been logged out. Please log in again.')).toBeVisible();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
};

const pages: { screen: ScreenName; params?: object; visibleText: string }[] = [
  { screen: 'SubscriptionFilter', visibleText: 'FILTER' },
  {
    screen: 'DescriptionPage',
    params: { item: { id: 1, name: 'Every Day', description: 'All of it' } },
    visibleText: 'All of it',
  },
  { screen: 'ResetPasswords', visibleText: 'RESET' },
];
for (const { screen, params, visibleText } of pages) {
  test(`${screen} closes when the member's login ends, although guests can open it, too`, async ({ app, club }) => {
    // Without a cart there would be nothing for the app to check regularly. Waiting for the "1" on
    // the cart button ensures that the cart has loaded before the login ends.
    await createStoredCart(app, club, tenClassCard);
    await logIn(app);
    await expect(app.getByTestId('test:id/cart_button')).toContainText('1');
    await navigateToScreen(app, 'Subscription');
    await navigateToScreen(app, screen, params);
    await expect(app.getByText(visibleText).first()).toBeVisible();
    await endLogin(app, club);
    await expectLoginPage(app);
  });
}

test('a member whose login ends while paying at the checkout sees the payment result before the login page', async ({
  app,
  club,
}) => {
  await openCheckout(app, club, tenClassCard);
  await confirmButton(app).click();
  // The login ends while the bank page is still open, so the app has to keep the payment going
  // without a valid login.
  await endLogin(app, club);
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible({ timeout: 20_000 });
  await press(app, 'RETURN TO MENU');
  await expectLoginPage(app);
});

test('the dialog about a failed payment stays open when the login ends, and closing it opens the login page', async ({
  app,
  club,
}) => {
  await openCheckout(app, club, tenClassCard);
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Cancel');
  const failure = app.getByText('The payment was unsuccessful');
  await expect(failure).toBeVisible();
  await endLogin(app, club);
  const getRenewalRequests = () => club.getRequests('POST', '/vyronline/oauth/access_token');
  // The refused renewal proves that the app has already noticed the ended login. Without this
  // wait, the dialog might be found open merely because nothing had happened yet.
  await expect.poll(getRenewalRequests).toMatchObject([{ status: 400 }]);
  await expect(failure).toBeVisible();
  await press(app, 'RETRY');
  await expectLoginPage(app);
});

test('a member whose login ends while paying for a membership sees the payment result before the login page', async ({
  app,
  club,
}) => {
  await logIn(app);
  await goToMembershipPayment(app);
  // Unlike `endLogin`, this doesn't move the clock, so the payment continues right after the
  // tokens are gone.
  await club.callControlApi('DELETE', '/tokens');
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible({ timeout: 20_000 });
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  await expectLoginPage(app);
});
