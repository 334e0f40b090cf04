import type { Locator, Page } from '@playwright/test';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import { bankPage, confirmButton, createStoredCart, tenClassCard } from './checkout';
import { type Club, expect, logIn, test } from './club';

const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '2001-05-05', isSelected: false };
const climbingEvent = { path: 'events', body: { event: 502, participants: [kim] } };

/** Opens the checkout with a stored cart, which the app restores at a login or a restart. Returns the order's id. */
const openCheckout = async (app: Page, club: Club, startApp: () => Promise<unknown>) => {
  const orderId = await createStoredCart(app, club, tenClassCard, climbingEvent);
  await startApp();
  await app.getByTestId('test:id/cart_button').click();
  await app.getByTestId('test:id/cart_checkout_button').click();
  return orderId;
};

const getStoredCartId = (app: Page) =>
  app.evaluate(() => JSON.parse(localStorage.getItem('ORDER_DATA') ?? '{}').orderId);

/** Presses the button if it is visible now, without waiting for it. Returns whether it was. */
const pressIfVisible = async (button: Locator) => {
  const isVisible = await button.isVisible();
  if (isVisible) await button.click({ timeout: 1000 });
  return isVisible;
};

/** Does what a member who wants to pay would do next, whatever is on the screen. Returns false if there was nothing to
 * do. */
const takeNextStep = async (app: Page, orderId: number) => {
  const getEnabledButton = (name: string) => app.getByRole('button', { name, exact: true, disabled: false });
  if ((await pressIfVisible(getEnabledButton('TRY AGAIN'))) || (await pressIfVisible(getEnabledButton('RETRY'))))
    return true;
  if (await app.locator('iframe').isVisible()) {
    // The bank's page has a back button only if it didn't load, or ended without a result.
    if (await pressIfVisible(getEnabledButton('Back'))) return true;
    // `evaluateAll` doesn't wait, unlike a locator inside a frame that is still loading.
    const hasLoaded = await app
      .locator('iframe')
      .evaluateAll((frames: HTMLIFrameElement[]) =>
        frames.some(({ contentDocument }) => contentDocument?.querySelector('button')),
      );
    return hasLoaded && pressIfVisible(bankPage(app).getByRole('button', { name: 'Pay' }));
  }
  if (await getEnabledButton('CONFIRM').isVisible())
    expect(await getStoredCartId(app), 'the cart that the app would restore after a restart').toBe(orderId);
  return (
    (await pressIfVisible(getEnabledButton('CONFIRM'))) ||
    pressIfVisible(app.getByRole('checkbox', { checked: false }).first())
  );
};

/** Does what a member would do, step by step, until the purchase succeeds. */
const retryUntilPaid = async (app: Page, orderId: number) => {
  let idleAttempts = 0;
  await expect(async () => {
    if (await app.getByText('Thank you for your purchase').isVisible()) return;
    idleAttempts = (await takeNextStep(app, orderId)) ? 0 : idleAttempts + 1;
    // After several attempts with nothing to do, a response must be missing: skips ahead to the app's timeout.
    if (idleAttempts % 5 === 4) await app.clock.fastForward(HTTP_RESPONSE_TIMEOUT);
    throw new Error('The purchase is not complete yet');
  }).toPass({ intervals: [20], timeout: 60_000 });
};

type LoggedRequest = { number: number; method: string; path: string; rule: number | null };
const getRequestsAfter = async (club: Club, number: number): Promise<LoggedRequest[]> =>
  club.callControlApi('GET', `/requests?after=${number}`);
const countReceipts = async (club: Club) => (await club.callControlApi('GET', '/records/receipts')).length;

/** False for requests that a purchase can do without, such as those for pictures, texts and the receipt. */
const isImportant = ({ path }: LoggedRequest) => /^.(orders|pages|services|businessunits)/.test(path);

/** All important requests that the app sends after Confirm is pressed, in groups. The test makes one purchase per
 * group, in which each of these requests fails once. Some failures force the member to try again. Others go unnoticed,
 * such as a failed reload of the order after the payment. */
const requestGroups = [
  [
    'POST /services/generatelink/payment',
    'POST /orders/*/items/events/participants',
    'GET /pages/payment/*',
    'POST /pages/payment/*',
  ],
  ['PUT /orders/*/items/events/*', 'GET /orders/*'],
  ['GET /businessunits/*/paymentmethods', 'GET /businessunits/*/events/*', 'GET /orders/*/valuecardreservations'],
];

for (const { fault, rule } of [
  { fault: 'fail with a server error', rule: { answer: { status: 500 } } },
  { fault: 'lose their connection', rule: { drop: true } },
  { fault: 'time out', rule: { delay: 600_000 } },
]) {
  test(`a member can complete a purchase and pays only once, even if requests ${fault}`, async ({ app, club }) => {
    test.slow();
    await club.changeRecord('events', 502, { 'slots.leftToBook': 100 });
    const sentRequests = new Set<string>();
    for (const failingRequests of requestGroups) {
      const orderId = await openCheckout(app, club, () => (sentRequests.size === 0 ? logIn(app) : app.reload()));
      await expect(confirmButton(app)).toBeVisible();
      const receiptsBefore = await countReceipts(club);
      const [latestRequest] = (await getRequestsAfter(club, 0)).slice(-1);
      for (const request of failingRequests) {
        const [method = '', path = ''] = request.split(' ');
        await club.addFault({ method, path, ...rule });
      }
      await retryUntilPaid(app, orderId);
      const requests = (await getRequestsAfter(club, latestRequest?.number ?? 0)).filter(isImportant);
      for (const { method, path } of requests) sentRequests.add(`${method} ${path.replace(/\d+/g, '*')}`);
      const { preliminary } = await club.callControlApi('GET', `/records/orders/${orderId}`);
      const failureCount = requests.filter((request) => request.rule !== null).length;
      const newReceiptCount = (await countReceipts(club)) - receiptsBefore;
      expect({ failingRequests, failureCount, preliminary, newReceiptCount }).toEqual({
        failingRequests,
        failureCount: failingRequests.length,
        preliminary: false,
        newReceiptCount: 1,
      });
      await club.clearFaults();
    }
    expect([...sentRequests].sort(), 'the requests of a purchase').toEqual(requestGroups.flat().sort());
  });
}
