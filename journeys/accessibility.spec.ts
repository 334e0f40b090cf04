import type { Page } from '@playwright/test';
import { fillCart, openCheckout, tenClasses } from './checkout';
import { expect, logIn, test } from './club';
import { goToScreen } from './openScreen';

const yoga = (app: Page) => app.getByRole('link', { name: 'Yoga' });
const topOf = async (app: Page) => Math.round((await yoga(app).boundingBox())?.y ?? Number.NaN);

test('what is heard is what is seen: names first, and what they do after them', async ({ app }) => {
  await expect(app.getByLabel('E-mail or member number')).toHaveAccessibleName('E-mail or member number');
  await logIn(app);
  await expect(yoga(app)).toHaveAccessibleName(/^Yoga Stretch, breathe/);
  await expect(yoga(app)).toHaveAccessibleDescription(/redirect to the Yoga/);
  await expect(app.getByRole('heading', { name: 'Train' })).toBeVisible();
  // The club's name and slogan come before its offers.
  const order = await app.evaluate(() => {
    const [slogan, list] = ['app_slogan', 'explore_section_list'].map((id) =>
      document.querySelector(`[data-testid="test:id/${id}"]`),
    );
    return slogan && list && slogan.compareDocumentPosition(list);
  });
  expect(order).toBe(4); // the list follows

  await app.getByRole('tab', { name: 'My Bookings 7' }).click();
  await app.getByRole('tab', { name: 'Info' }).click();
  await app.getByRole('button', { name: 'Choose your region North' }).click();
  await expect(app.getByRole('dialog', { name: 'Choose region' })).toBeVisible();
  await expect(app.getByRole('radio', { name: 'North', exact: true })).toBeChecked();
  await expect(app.getByRole('radio', { name: 'North', exact: true })).toHaveAccessibleDescription('');
});

test('the space bar presses what Enter presses', async ({ app }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).press(' ');
  await app.getByRole('tab', { name: 'Info' }).press(' ');
  await app.getByRole('button', { name: 'Choose your region North' }).press(' ');
  await app.getByRole('radio', { name: 'South', exact: true }).press(' ');
  await expect(app.getByRole('button', { name: 'Choose your region South' })).toBeVisible();
});

test('notices that come late leave the cards where they are, and the tab leads back to the top', async ({
  app,
  club,
}) => {
  await club.addRule({ method: 'GET', path: '/customers/*/subscriptions', times: null, delay: 60_000 });
  await logIn(app, 'bo');
  await expect(yoga(app)).toBeVisible();
  const before = await topOf(app);
  await club.endRules(); // what was held back goes out
  await expect(app.getByText(/^Actions required!/)).toBeInViewport();
  expect(await topOf(app)).toBe(before);

  await app.getByRole('tab', { name: 'Explore' }).click();
  await expect.poll(() => topOf(app)).toBeGreaterThan(before);
  await app.getByText('House Rules', { exact: true }).scrollIntoViewIfNeeded();
  await expect(app.getByText(/^Actions required!/)).not.toBeInViewport();
  await app.getByRole('tab', { name: 'Explore' }).click();
  await expect(app.getByText(/^Actions required!/)).toBeInViewport();
});

test('who wants less movement sees sheets appear and icons stand still', async ({ app }) => {
  await app.emulateMedia({ reducedMotion: 'reduce' });
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByRole('tab', { name: 'Info' }).click();
  await app.getByRole('button', { name: 'Choose your region North' }).click();
  const sheet = app.getByRole('dialog').getByRole('heading', { name: 'Choose region' });
  const place = await sheet.boundingBox();
  await app.clock.runFor(1000);
  expect(await sheet.boundingBox()).toEqual(place);
  // The blurred page behind the sheet has a transition of one frame, by which its browser sees that it fades.
  await expect.poll(() => app.evaluate(() => document.getAnimations().length)).toBe(0);
});

/** What ends in three dots. */
const findCutTexts = (app: Page) =>
  app.evaluate(() =>
    [...document.querySelectorAll('#root *')]
      .filter((element) => element.checkVisibility({ visibilityProperty: true }))
      .filter((element) => getComputedStyle(element).textOverflow === 'ellipsis')
      .filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth + 1)
      .map(({ textContent }) => textContent),
  );

test('long languages have room on a small phone, and so has the way back', async ({ app, club }) => {
  const id = (name: string) => app.getByTestId(`test:id/${name}`).filter({ visible: true });
  await app.setViewportSize({ width: 320, height: 568 });
  await club.change('classes', 10303, { name: 'Early Morning Stretch' });
  await fillCart(app, club, tenClasses);
  await logIn(app);
  await yoga(app).waitFor();
  for (const language of ['es-419', 'hr-HR', 'th-TH']) {
    await app.addInitScript(
      (tag) => Object.defineProperty(navigator, 'languages', { configurable: true, value: [tag] }),
      language,
    );
    await app.reload();
    await id('cart_button').getByText('1').waitFor();
    for (const [screen, params, shown] of [
      ['Transactions', {}, id('date_filter')],
      ['GroupClassFilter', { data: [], screen: 'INSTRUCTORS' }, id('filter_confirm_button')],
      ['MyValueCards', {}, app.getByTestId('value card').first()],
      ['OrderValueCards', {}, app.getByTestId('value card item').first()],
    ] as const) {
      await goToScreen(app, screen, params);
      await expect(shown).toBeVisible();
      expect.soft(await findCutTexts(app), `${screen} in ${language}`).toEqual([]);
    }
  }
  await goToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  const [name, back] = [await id('heading_title').boundingBox(), await id('back_button').last().boundingBox()];
  expect(name?.y).toBeGreaterThan((back?.y ?? Number.NaN) + 40);
});

test('where pictures cannot be had, nothing is broken: people show their letter, and the tab its icon', async ({
  app,
}) => {
  await app.route('**', (route) => (route.request().resourceType() === 'image' ? route.abort() : route.fallback()));
  const countBroken = () => app.evaluate(() => [...document.images].filter(({ complete }) => complete).length);
  await logIn(app);
  await yoga(app).waitFor();
  await expect.poll(countBroken).toBe(0);
  await app.getByRole('tab', { name: 'Profile' }).click();
  await expect(app.getByTestId('test:id/profile_avatar')).toHaveText('A');
  await expect(app.getByTestId('ProfileStack')).toHaveText(/./);
  await goToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await expect(app.getByTestId('test:id/instructor_list_item')).toHaveText('O');
  await expect.poll(countBroken).toBe(0);
});

test('until the first answer lists load, and never say that they are empty', async ({ app, club }) => {
  await app.addInitScript(() => {
    const said = new Set<string>();
    const listen = () => {
      for (const card of document.querySelectorAll('[data-testid="empty screen"]')) said.add(card.textContent ?? '');
    };
    new MutationObserver(listen).observe(document, { attributes: true, childList: true, subtree: true });
    Object.assign(globalThis, { said });
  });
  await app.reload();
  await logIn(app);
  await yoga(app).waitFor();
  await club.addRule({ method: 'GET', path: '/customers/*/*', times: null, delay: 100 });
  const outside = { webCategoryId: 6, name: 'Out and About', businessUnit: { id: 1, name: 'Apple Yard' } };
  for (const [screen, params, shown] of [
    ['MyValueCards', {}, app.getByTestId('value card')],
    ['Transactions', {}, app.getByTestId('test:id/invoice_page').getByText(/kr$/)],
    ['Events', outside, app.getByText('PICNIC RUN')],
  ] as const) {
    await goToScreen(app, screen, params);
    await expect(shown.first()).toBeVisible();
  }
  expect(
    await app.evaluate(() => [...Reflect.get(globalThis, 'said')].filter((text) => /^\W*no /i.test(text))),
  ).toEqual([]);
});

test('what is refused leaves the focus on its button, which says what it is for', async ({ app, club }) => {
  await openCheckout(app, club, tenClasses);
  await app.getByTestId('test:id/coupon_code_add_link').click();
  await app.getByTestId('test:id/coupon_modal_text_input').fill('WRONG');
  const add = app.getByRole('dialog').getByRole('button', { name: 'ADD', exact: true }); // once it has risen
  await add.press('Enter');
  await expect(app.getByText('Coupon code not found.')).toBeVisible();
  await expect(add).toBeFocused();
  await app.keyboard.press('Escape');
  await expect(add).toBeHidden(); // by then the focus is back on the page

  await app.getByTestId('test:id/value_card_add_link').click();
  await club.addRule({ method: 'POST', path: '/orders/*/valuecardreservations', answer: { status: 500 } });
  const apply = app.getByTestId('value card item').first().getByRole('button', { name: 'APPLY' });
  await expect(apply).toHaveAccessibleDescription(/^Open Gift Card 250 kr/);
  await expect(apply).toBeEnabled();
  await apply.press('Enter');
  await expect(app.getByText('Something went wrong.').first()).toBeVisible();
  await expect(apply).toBeFocused();
});
