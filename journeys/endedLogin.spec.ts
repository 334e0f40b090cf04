import type { Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { confirmButton, fillCart, openCheckout, pressAtBank, tenClasses } from './checkout';
import { type Club, expect, logIn, test } from './club';
import { press } from './memberPages';
import { goToScreen } from './openScreen';
import { goAndPayForMembership } from './signUp';

/** The app hears of it when it next looks after the cart. It says so for five seconds, which must not pass in the jump. */
const endLogin = async (app: Page, club: Club) => {
  await club.control('DELETE', '/tokens');
  await app.clock.fastForward(31_000);
};

const expectLoginPage = async (app: Page) => {
  await expect(app.getByTestId('You have been logged out. Please log in again.')).toBeVisible();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
};

const pages: { name: ScreenName; params?: object; shows: string }[] = [
  { name: 'SubscriptionFilter', shows: 'FILTER' },
  {
    name: 'DescriptionPage',
    params: { item: { id: 1, name: 'Every Day', description: 'All of it' } },
    shows: 'All of it',
  },
  { name: 'ResetPasswords', shows: 'RESET' },
];
for (const { name, params, shows } of pages) {
  test(`an ended login closes ${name}, which visitors may see, too`, async ({ app, club }) => {
    await fillCart(app, club, tenClasses);
    await logIn(app);
    await expect(app.getByTestId('test:id/cart_button')).toContainText('1');
    await goToScreen(app, 'Subscription');
    await goToScreen(app, name, params);
    await expect(app.getByText(shows).first()).toBeVisible();
    await endLogin(app, club);
    await expectLoginPage(app);
  });
}

test('who is paying at the checkout hears how it ended before the login page', async ({ app, club }) => {
  await openCheckout(app, club, tenClasses);
  await confirmButton(app).click();
  await endLogin(app, club);
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible({ timeout: 20_000 });
  await press(app, 'RETURN TO MENU');
  await expectLoginPage(app);
});

test('who reads that his payment failed reads on before the login page', async ({ app, club }) => {
  await openCheckout(app, club, tenClasses);
  await confirmButton(app).click();
  await pressAtBank(app, 'Cancel');
  const failure = app.getByText('The payment was unsuccessful');
  await expect(failure).toBeVisible();
  await endLogin(app, club);
  const renewals = () => club.requests('POST', '/vyronline/oauth/access_token');
  await expect.poll(renewals).toMatchObject([{ status: 400 }]);
  await expect(failure).toBeVisible();
  await press(app, 'RETRY');
  await expectLoginPage(app);
});

test('who is paying for a membership hears how it ended before the login page', async ({ app, club }) => {
  await logIn(app);
  await goAndPayForMembership(app);
  await club.control('DELETE', '/tokens');
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible({ timeout: 20_000 });
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  await expectLoginPage(app);
});
