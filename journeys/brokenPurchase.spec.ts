import type { Locator, Page } from '@playwright/test';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import { bank, confirmButton, fillCart, tenClasses } from './checkout';
import { type Club, expect, logIn, test } from './club';

const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '2001-05-05', isSelected: false };
const climbing = { path: 'events', body: { event: 502, participants: [kim] } };

/** A cart is found at the login, and at each start after it. */
const openCheckout = async (app: Page, club: Club, start: () => Promise<unknown>) => {
  const order = await fillCart(app, club, tenClasses, climbing);
  await start();
  await app.getByTestId('test:id/cart_button').click();
  await app.getByTestId('test:id/cart_checkout_button').click();
  return order;
};

const storedCart = (app: Page) => app.evaluate(() => JSON.parse(localStorage.getItem('ORDER_DATA') ?? '{}').orderId);

/** Looks without waiting: what is there may be gone a moment later. */
const pressIfThere = async (button: Locator) => {
  const isThere = await button.isVisible();
  if (isThere) await button.click({ timeout: 1000 });
  return isThere;
};

/** What a member would do next who wants to pay, whatever is on the screen. Answers whether there was anything to do. */
const goOn = async (app: Page, order: number) => {
  const button = (name: string) => app.getByRole('button', { name, exact: true, disabled: false });
  if ((await pressIfThere(button('TRY AGAIN'))) || (await pressIfThere(button('RETRY')))) return true;
  if (await app.locator('iframe').isVisible()) {
    if (await pressIfThere(button('Back'))) return true;
    // Asked of a page that is still on its way, the browser would wait for it.
    const hasCome = await app
      .locator('iframe')
      .evaluateAll((frames: HTMLIFrameElement[]) =>
        frames.some(({ contentDocument }) => contentDocument?.querySelector('button')),
      );
    return hasCome && pressIfThere(bank(app).getByRole('button', { name: 'Pay' }));
  }
  if (await button('CONFIRM').isVisible())
    expect(await storedCart(app), 'the cart that a start would find').toBe(order);
  return (await pressIfThere(button('CONFIRM'))) || pressIfThere(app.getByRole('checkbox', { checked: false }).first());
};

const payWhateverHappens = async (app: Page, order: number) => {
  let idleTurns = 0;
  await expect(async () => {
    if (await app.getByText('Thank you for your purchase').isVisible()) return;
    idleTurns = (await goOn(app, order)) ? 0 : idleTurns + 1;
    // Whatever has not been answered by now will not be: the app gives it up after a while.
    if (idleTurns % 5 === 4) await app.clock.fastForward(HTTP_RESPONSE_TIMEOUT);
    throw new Error('The purchase has not ended');
  }).toPass({ intervals: [20], timeout: 60_000 });
};

type Asked = { number: number; method: string; path: string; rule: number | null };
const requestsAfter = async (club: Club, number: number): Promise<Asked[]> =>
  club.control('GET', `/requests?after=${number}`);
const countReceipts = async (club: Club) => (await club.control('GET', '/records/receipts')).length;

/** Pictures and texts may be missing; nothing else may. */
const matters = ({ path }: Asked) => /^.(orders|pages|services|businessunits)/.test(path);

/** What is asked for from the press on Confirm on. Requests share a purchase where the member meets one fault after the
 * other, or none of them: what is read again behind the bank's page must not keep it from ending. */
const purchases = [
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
  { fault: 'are refused', rule: { answer: { status: 500 } } },
  { fault: 'are cut off', rule: { drop: true } },
  { fault: 'are heard, but not answered in time', rule: { delay: 600_000 } },
]) {
  test(`a purchase ends well though some of its requests ${fault}, whichever they are`, async ({ app, club }) => {
    test.slow();
    await club.change('events', 502, { 'slots.leftToBook': 100 });
    const asked = new Set<string>();
    for (const broken of purchases) {
      const order = await openCheckout(app, club, () => (asked.size === 0 ? logIn(app) : app.reload()));
      await expect(confirmButton(app)).toBeVisible();
      const before = await countReceipts(club);
      const [last] = (await requestsAfter(club, 0)).slice(-1);
      for (const step of broken) {
        const [method = '', path = ''] = step.split(' ');
        await club.addRule({ method, path, ...rule });
      }
      await payWhateverHappens(app, order);
      const requests = (await requestsAfter(club, last?.number ?? 0)).filter(matters);
      for (const { method, path } of requests) asked.add(`${method} ${path.replace(/\d+/g, '*')}`);
      const { preliminary } = await club.control('GET', `/records/orders/${order}`);
      const faults = requests.filter((request) => request.rule !== null).length;
      const receipts = (await countReceipts(club)) - before;
      expect({ broken, faults, preliminary, receipts }).toEqual({
        broken,
        faults: broken.length,
        preliminary: false,
        receipts: 1,
      });
      await club.endRules();
    }
    expect([...asked].sort(), 'what a purchase asks for').toEqual(purchases.flat().sort());
  });
}
