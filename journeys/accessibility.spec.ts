/*
 * Drives the web app in a browser to check keyboard and screen-reader use, a stable layout,
 * translations on a small screen, and slow or failed loading. The tests act on the `app` page and,
 * where server state matters, use `club` to change records or add faults. A fault or changed
 * record has to be in place before the page sends the request it is meant for, so the order of the
 * setup steps matters. The yoga card has two uses: it shows that Explore has loaded after the
 * login, and its vertical position reveals whether the layout has moved.
 */
import type { Page } from '@playwright/test';
import { createStoredCart, openCheckout, tenClassCard } from './checkout';
import { type Club, expect, logIn, test } from './club';
import { navigateToScreen } from './openScreen';

const yogaCard = (app: Page) => app.getByRole('link', { name: 'Yoga' });
/**
 * Rounds to whole pixels, so that tiny fractions don't count as movement. Without a box the result
 * is NaN, which is greater than no number, so the scrolling test can't pass on a missing card.
 */
const getYogaCardTop = async (app: Page) => Math.round((await yogaCard(app).boundingBox())?.y ?? Number.NaN);

test("screen readers announce a control's visible text, and where a link leads", async ({ app }) => {
  await expect(app.getByLabel('E-mail or member number')).toHaveAccessibleName('E-mail or member number');
  await logIn(app);
  await expect(yogaCard(app)).toHaveAccessibleName(/^Yoga Stretch, breathe/);
  await expect(yogaCard(app)).toHaveAccessibleDescription(/redirect to the Yoga/);
  await expect(app.getByRole('heading', { name: 'Train' })).toBeVisible();
  // Screen readers must reach the club's slogan before the offers.
  const offersPosition = await app.evaluate(() => {
    // `map` keeps the order of the ids, so the slogan comes first in the pair. If either element
    // is missing, the result is null and the check below fails.
    const [slogan, offers] = ['app_slogan', 'explore_section_list'].map((id) =>
      document.querySelector(`[data-testid="test:id/${id}"]`),
    );
    return slogan && offers && slogan.compareDocumentPosition(offers);
  });
  // The result is a bit mask, so exactly 4 also rules out nesting: offers inside the slogan would
  // give 4 + 16 = 20.
  expect(offersPosition).toBe(4); // Node.DOCUMENT_POSITION_FOLLOWING

  await app.getByRole('tab', { name: 'My Bookings 7' }).click();
  await app.getByRole('tab', { name: 'Info' }).click();
  await app.getByRole('button', { name: 'Choose your region North' }).click();
  await expect(app.getByRole('dialog', { name: 'Choose region' })).toBeVisible();
  await expect(app.getByRole('radio', { name: 'North', exact: true })).toBeChecked();
  await expect(app.getByRole('radio', { name: 'North', exact: true })).toHaveAccessibleDescription('');
});

test('links, tabs, buttons and radio buttons can be pressed with the space bar', async ({ app }) => {
  // `press` focuses the element before it sends the key. Browsers activate a native link with
  // Enter but not with the space bar, so the app has to handle that key for links itself.
  await app.getByRole('link', { name: 'Explore as a guest' }).press(' ');
  await app.getByRole('tab', { name: 'Info' }).press(' ');
  await app.getByRole('button', { name: 'Choose your region North' }).press(' ');
  await app.getByRole('radio', { name: 'South', exact: true }).press(' ');
  await expect(app.getByRole('button', { name: 'Choose your region South' })).toBeVisible();
});

/** Opens Explore as Bo, whose notices load after the cards. Returns the yoga card's position before the notices
 * appeared. */
const openExploreWithLateNotices = async (app: Page, club: Club) => {
  // Added before the login, so that it is in place when Explore asks for the notices. The fault
  // has no `answer`, so the server prepares the real response and then holds it back for up to 60
  // seconds.
  await club.addFault({ method: 'GET', path: '/customers/*/subscriptions', times: null, delay: 60_000 });
  await logIn(app, 'bo');
  await expect(yogaCard(app)).toBeVisible();
  // Measured while the response is still held back. Once the faults are cleared, the notices could
  // already have shifted the card.
  const topBefore = await getYogaCardTop(app);
  await club.clearFaults(); // sends the delayed response
  await expect(app.getByText(/^Actions required!/)).toBeInViewport();
  return topBefore;
};

test("notices that load late do not move Explore's cards", async ({ app, club }) => {
  const topBefore = await openExploreWithLateNotices(app, club);
  // The notices are in the viewport by now, so an unchanged position shows that they did not push
  // the card down.
  expect(await getYogaCardTop(app)).toBe(topBefore);
});

test('pressing the Explore tab scrolls up to the notices', async ({ app, club }) => {
  const topBefore = await openExploreWithLateNotices(app, club);
  await app.getByRole('tab', { name: 'Explore' }).click();
  // The notices are above the cards, so scrolling up to them moves the yoga card down and its top
  // value grows. Polled, because scrolling may take several frames.
  await expect.poll(() => getYogaCardTop(app)).toBeGreaterThan(topBefore);
  // The notices must be out of view before the tab is pressed again, otherwise the last check
  // would pass without any scrolling.
  await app.getByText('House Rules', { exact: true }).scrollIntoViewIfNeeded();
  await expect(app.getByText(/^Actions required!/)).not.toBeInViewport();
  await app.getByRole('tab', { name: 'Explore' }).click();
  await expect(app.getByText(/^Actions required!/)).toBeInViewport();
});

test('a sheet does not slide in if the member prefers reduced motion', async ({ app }) => {
  // Set before the sheet opens, so that the preference already applies when it first appears.
  await app.emulateMedia({ reducedMotion: 'reduce' });
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByRole('tab', { name: 'Info' }).click();
  await app.getByRole('button', { name: 'Choose your region North' }).click();
  const sheetTitle = app.getByRole('dialog').getByRole('heading', { name: 'Choose region' });
  const initialPosition = await sheetTitle.boundingBox();
  // Advances the page's fake clock by a second, which would let a timed slide move the title. The
  // position read before this must already be the final one.
  await app.clock.runFor(1000);
  expect(await sheetTitle.boundingBox()).toEqual(initialPosition);
  // Polled, because the page behind the sheet is blurred with a transition that lasts one frame.
  await expect.poll(() => app.evaluate(() => document.getAnimations().length)).toBe(0);
});

/** Returns the visible texts that are too long for their element and end in an ellipsis. */
const findTruncatedTexts = (app: Page) =>
  app.evaluate(() =>
    [...document.querySelectorAll('#root *')]
      .filter((element) => element.checkVisibility({ visibilityProperty: true }))
      .filter((element) => getComputedStyle(element).textOverflow === 'ellipsis')
      .filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth + 1)
      .map(({ textContent }) => textContent),
  );

const SMALL_PHONE = { width: 320, height: 568 };
/**
 * Leaves out hidden matches, because Playwright refuses to act on a locator that matches several
 * elements.
 */
const visibleById = (app: Page, name: string) => app.getByTestId(`test:id/${name}`).filter({ visible: true });

test('long translations are not truncated on a small phone', async ({ app, club }) => {
  await app.setViewportSize(SMALL_PHONE);
  // The stored cart gives the cart button the `1` that the loop waits for after each reload.
  await createStoredCart(app, club, tenClassCard);
  await logIn(app);
  await yogaCard(app).waitFor();
  for (const language of ['es-419', 'hr-HR', 'th-TH']) {
    // An init script runs on later page loads, so the language takes effect with the reload below.
    // Scripts from earlier rounds stay registered: in the third round, three of them define
    // `languages` on the same page, which would throw a TypeError if the property were not
    // configurable.
    await app.addInitScript(
      (tag) => Object.defineProperty(navigator, 'languages', { configurable: true, value: [tag] }),
      language,
    );
    await app.reload();
    await visibleById(app, 'cart_button').getByText('1').waitFor();
    for (const [screen, params, loadedElement] of [
      ['Transactions', {}, visibleById(app, 'date_filter')],
      ['GroupClassFilter', { data: [], screen: 'INSTRUCTORS' }, visibleById(app, 'filter_confirm_button')],
      ['MyValueCards', {}, app.getByTestId('value card').first()],
      ['OrderValueCards', {}, app.getByTestId('value card item').first()],
    ] as const) {
      await navigateToScreen(app, screen, params);
      // Truncation is measured on rendered elements, so the content must be on the page first. A
      // list that is still loading would hide its long texts from the check.
      await expect(loadedElement).toBeVisible();
      // A soft failure lets the loops go on, so one run covers the 3 × 4 = 12 combinations and
      // names those that fail, such as `Transactions in hr-HR`.
      expect.soft(await findTruncatedTexts(app), `${screen} in ${language}`).toEqual([]);
    }
  }
});

test('a long title does not cover the back button on a small phone', async ({ app, club }) => {
  await app.setViewportSize(SMALL_PHONE);
  // Renamed before the login, so that the app loads the long title from the start.
  await club.changeRecord('classes', 10303, { name: 'Early Morning Stretch' });
  await logIn(app);
  await yogaCard(app).waitFor();
  await navigateToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  const [titleBox, backButtonBox] = [
    await visibleById(app, 'heading_title').boundingBox(),
    await visibleById(app, 'back_button').last().boundingBox(),
  ];
  // The top of the title must be more than 40 pixels below the top of the button: with the button
  // at 12, the title has to start below 52. A missing button gives NaN, and the comparison fails.
  expect(titleBox?.y).toBeGreaterThan((backButtonBox?.y ?? Number.NaN) + 40);
});

test('photos that fail to load are replaced by initials, and in the tab bar by an icon', async ({ app }) => {
  // `fallback` passes the other requests on to any handler that was registered earlier, whereas
  // `continue` would bypass those handlers.
  await app.route('**', (route) => (route.request().resourceType() === 'image' ? route.abort() : route.fallback()));
  // No image can load, so an image that has finished loading is a broken one.
  const countBrokenImages = () => app.evaluate(() => [...document.images].filter(({ complete }) => complete).length);
  await logIn(app);
  await yogaCard(app).waitFor();
  // Polled, because a failed image is counted until the app has swapped it for the initials.
  await expect.poll(countBrokenImages).toBe(0);
  await app.getByRole('tab', { name: 'Profile' }).click();
  await expect(app.getByTestId('test:id/profile_avatar')).toHaveText('A');
  // Any one character will do, because the icon counts as text.
  await expect(app.getByTestId('ProfileStack')).toHaveText(/./);
  await navigateToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await expect(app.getByTestId('test:id/instructor_list_item')).toHaveText('O');
  await expect.poll(countBrokenImages).toBe(0);
});

test('lists do not say that they are empty while they are loading', async ({ app, club }) => {
  await app.addInitScript(() => {
    const emptyListTexts = new Set<string>();
    const recordEmptyLists = () => {
      for (const card of document.querySelectorAll('[data-testid="empty screen"]'))
        emptyListTexts.add(card.textContent ?? '');
    };
    // Watches the document from the start of the load, so that an empty-list card is recorded even
    // if it appears only briefly between two checks.
    new MutationObserver(recordEmptyLists).observe(document, { attributes: true, childList: true, subtree: true });
    // The final check runs in a separate `evaluate` call, which can reach the set only through a
    // global.
    Object.assign(globalThis, { emptyListTexts });
  });
  // The page was already open when the init script was added, so this reload installs the
  // observer.
  await app.reload();
  await logIn(app);
  await yogaCard(app).waitFor();
  // Added after Explore has loaded. Holding the responses for 100 ms keeps the lists in their
  // loading state long enough for a wrong text to appear.
  await club.addFault({ method: 'GET', path: '/customers/*/*', times: null, delay: 100 });
  const outdoorCategory = { webCategoryId: 6, name: 'Out and About', businessUnit: { id: 1, name: 'Apple Yard' } };
  for (const [screen, params, loadedElement] of [
    ['MyValueCards', {}, app.getByTestId('value card')],
    ['Transactions', {}, app.getByTestId('test:id/invoice_page').getByText(/kr$/)],
    ['Events', outdoorCategory, app.getByText('PICNIC RUN')],
  ] as const) {
    await navigateToScreen(app, screen, params);
    await expect(loadedElement.first()).toBeVisible();
  }
  // Other texts in the same card are allowed. The pattern skips leading non-word characters and
  // then looks for the word `no` in upper or lower case: `No events` would count, `Loading` would
  // not.
  expect(
    await app.evaluate(() => [...Reflect.get(globalThis, 'emptyListTexts')].filter((text) => /^\W*no /i.test(text))),
  ).toEqual([]);
});

test('a button keeps the focus when adding a coupon or a value card fails', async ({ app, club }) => {
  await openCheckout(app, club, tenClassCard);
  await app.getByTestId('test:id/coupon_code_add_link').click();
  await app.getByTestId('test:id/coupon_modal_text_input').fill('WRONG');
  const addButton = app.getByRole('dialog').getByRole('button', { name: 'ADD', exact: true });
  await addButton.press('Enter');
  await expect(app.getByText('Coupon code not found.')).toBeVisible();
  // Checked once the error is visible, when the request is over. A button that was removed and
  // rendered again in the meantime would have lost the focus.
  await expect(addButton).toBeFocused();
  await app.keyboard.press('Escape');
  await expect(addButton).toBeHidden(); // by then the focus has returned to the page

  await app.getByTestId('test:id/value_card_add_link').click();
  // Because the fault has an `answer`, the server sends that instead of running the route, so
  // nothing is reserved.
  await club.addFault({ method: 'POST', path: '/orders/*/valuecardreservations', answer: { status: 500 } });
  const applyButton = app.getByTestId('value card item').first().getByRole('button', { name: 'APPLY' });
  await expect(applyButton).toHaveAccessibleDescription(/^Open Gift Card 250 kr/);
  // Unlike `click`, `press` does not wait for a button to be enabled, so the test has to wait
  // here.
  await expect(applyButton).toBeEnabled();
  await applyButton.press('Enter');
  await expect(app.getByText('Something went wrong.').first()).toBeVisible();
  await expect(applyButton).toBeFocused();
});
