import type { Page } from '@playwright/test';
import { bank, confirmButton, fillCart, tenClasses } from './checkout';
import { type Club, expect, logIn, test } from './club';

const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '2001-05-05', isSelected: false };
const climbing = { path: 'events', body: { event: 502, participants: [kim] } };

const openCheckout = async (app: Page, club: Club) => {
  const order = await fillCart(app, club, tenClasses, climbing);
  await app.reload();
  await app.getByTestId('test:id/cart_button').click();
  await app.getByTestId('test:id/cart_checkout_button').click();
  return order;
};

const storedCart = (app: Page) => app.evaluate(() => JSON.parse(localStorage.getItem('ORDER_DATA') ?? '{}').orderId);

/** What a member would do next who wants to pay, whatever is on the screen; he waits where there is nothing to do. */
const goOn = async (app: Page, order: number) => {
  const isThere = async (name: string) => app.getByRole('button', { name, exact: true }).isVisible();
  const press = (name: string) => app.getByRole('button', { name, exact: true }).click({ timeout: 1000 });
  for (const name of ['TRY AGAIN', 'RETRY']) if (await isThere(name)) return press(name);
  if (await app.locator('iframe').isVisible()) {
    if (await isThere('Back')) return press('Back');
    const pay = bank(app).getByRole('button', { name: 'Pay' });
    // Asked of a page that is still on its way, the browser would wait for it.
    const late = new Promise((resolve) => setTimeout(resolve, 300, false));
    if (await Promise.race([pay.isVisible(), late])) return pay.click({ timeout: 1000 });
  } else if ((await confirmButton(app).isVisible()) && (await confirmButton(app).isEnabled())) {
    expect(await storedCart(app), 'the cart that a start would find').toBe(order);
    return confirmButton(app).click({ timeout: 1000 });
  } else if (await app.getByRole('checkbox', { checked: false }).first().isVisible()) {
    return app.getByRole('checkbox', { checked: false }).first().click({ timeout: 1000 });
  }
  return app.clock.fastForward(5000);
};

const thanks = (app: Page) => app.getByText('Thank you for your purchase');

const payWhateverHappens = (app: Page, order: number) =>
  expect(async () => {
    if (!(await thanks(app).isVisible())) await goOn(app, order);
    await expect(thanks(app)).toBeVisible({ timeout: 50 });
  }).toPass({ intervals: [50], timeout: 60_000 });

type Asked = { number: number; method: string; path: string };
const requestsAfter = (club: Club, number: number): Promise<Asked[]> =>
  club.control('GET', `/requests?after=${number}`);
const countReceipts = async (club: Club) => (await club.control('GET', '/records/receipts')).length;

/** Pictures and texts may be missing; nothing else may. */
const matters = ({ path }: Asked) => /^.(orders|pages|services|businessunits)/.test(path);

for (const { fault, rule } of [
  { fault: 'is refused', rule: { answer: { status: 500 } } },
  { fault: 'is cut off', rule: { drop: true } },
  { fault: 'is heard, but not answered in time', rule: { delay: 600_000 } },
]) {
  test(`a purchase ends well though one of its requests ${fault}, whichever it is`, async ({ app, club }) => {
    test.setTimeout(300_000);
    await club.change('events', 502, { 'slots.leftToBook': 100 });
    await logIn(app);
    await app.getByRole('tab').first().waitFor();

    const unbroken = await openCheckout(app, club);
    const [last] = (await requestsAfter(club, 0)).slice(-1);
    await payWhateverHappens(app, unbroken);
    const asked = (await requestsAfter(club, last?.number ?? 0)).filter(matters);
    const steps = new Set(asked.map(({ method, path }) => `${method} ${path.replace(/\d+/g, '*')}`));
    expect(steps.size).toBeGreaterThan(7);

    for (const step of steps) {
      const [method = '', path = ''] = step.split(' ');
      const order = await openCheckout(app, club);
      const before = await countReceipts(club);
      await confirmButton(app).waitFor();
      await club.addRule({ method, path, ...rule });
      await payWhateverHappens(app, order);
      const { preliminary } = await club.control('GET', `/records/orders/${order}`);
      expect({ step, preliminary, receipts: (await countReceipts(club)) - before }).toEqual({
        step,
        preliminary: false,
        receipts: 1,
      });
      await club.endRules();
    }
  });
}
