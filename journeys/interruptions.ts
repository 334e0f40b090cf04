import type { Page } from '@playwright/test';
import { openTab } from './classes';
import { type Club, logIn } from './club';
import { press } from './memberPages';
import { navigateToScreen } from './openScreen';
import type { createScenarioRunner, Scenario, View } from './scenario';

/** Long enough for the requests that the app sends by itself some seconds after a login. */
const STARTUP_REQUESTS_MS = 6000;
/** Requests about an order wait up to 5 seconds for the previous one. This is a little longer. */
const ORDER_QUEUE_MS = 5100;

const getPageType = (app: Page) =>
  app.evaluate(() => {
    const isVisible = (selector: string) =>
      [...document.querySelectorAll(selector)].some((element) => element.checkVisibility({ visibilityProperty: true }));
    if (isVisible('[role=dialog][aria-modal=true]')) return 'dialog';
    if (isVisible('[data-testid="test:id/login_view"]')) return 'login page';
    return isVisible('[role=tab] [data-testid=ExploreStack]') ? 'tabs' : 'page';
  });

/** Creates the functions that interrupt a scenario while a response is delayed: the member opens another page, or
 * another member logs in. `readMemberPages` then shows whether the late response has changed anything. */
export const createInterruptions = (
  app: Page,
  club: Club,
  { changeWhileWaiting }: Scenario,
  { waitUntilIdle, readSettledView }: ReturnType<typeof createScenarioRunner>,
) => {
  /** Goes back to the tabs or the login page. Alternates between the phone's back button and the one on the page,
   * because some pages react to only one of them. Returns undefined if that leads nowhere. */
  const goBackToStart = async () => {
    for (let presses = 0; presses < 12; presses++) {
      const pageType = await getPageType(app);
      if (pageType === 'tabs' || pageType === 'login page') return pageType;
      const backButton = app.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).first();
      if (pageType === 'page' && presses % 2 && (await backButton.isVisible())) await backButton.press('Enter');
      else await app.evaluate(() => globalThis.phone?.pressBack());
      await waitUntilIdle();
    }
    return undefined;
  };

  /** Leaves the scenario's page, runs the scenario's `changeWhileWaiting`, if it has one, and opens a static page.
   * Returns false if the scenario's page can't be left. */
  const openUnrelatedPage = async ({ hasDelayedResponse }: { hasDelayedResponse: boolean }) => {
    if (!(await goBackToStart())) return false;
    if (changeWhileWaiting) {
      // While a response is delayed, the change is allowed to fail, because it might have to wait for that response.
      await changeWhileWaiting(app, club).catch((error: unknown) => {
        if (!hasDelayedResponse) throw error;
      });
      await app.clock.runFor(ORDER_QUEUE_MS);
      await waitUntilIdle();
    }
    await navigateToScreen(app, 'DescriptionPage', {
      item: { id: 1, name: 'Somewhere else', description: 'All is quiet' },
    });
    return true;
  };

  /** Logs in as another member. Returns false if the scenario's page can't be left, or if a login is still pending. */
  const switchMember = async () => {
    const startPage = await goBackToStart();
    // Undefined if the scenario is played by a guest.
    const [latestLogin] = (await club.getRequests('POST', '/auth/login')).slice(-1);
    if (startPage === 'tabs' && latestLogin) {
      await navigateToScreen(app, 'Settings');
      await press(app, 'Logout');
      await press(app, 'YES');
    } else if (startPage === 'tabs') {
      await openTab(app, 'Profile');
      await press(app, 'LOGIN');
    }
    if (!startPage || (await app.getByRole('button', { name: 'LOGIN' }).isDisabled())) return false;
    await logIn(app, latestLogin?.rawBody.includes('anna') ? 'bo' : 'anna');
    await app.getByRole('tab').first().waitFor();
    await waitUntilIdle();
    await app.clock.runFor(STARTUP_REQUESTS_MS);
    return true;
  };

  const readLoadedView = async () => {
    let view = await readSettledView();
    for (let tries = 0; tries < 10 && /fetching|loading/i.test(view.text); tries++) view = await readSettledView();
    return view;
  };
  /** Reads the bookings, Explore, the numbers on the tabs and on the cart button, and the cart unless it is empty.
   * Returns undefined for guests and on the login page. */
  const readMemberPages = async () => {
    if ((await goBackToStart()) !== 'tabs') return undefined;
    const cart = app.getByTestId('test:id/cart_button').filter({ visible: true });
    const tabBar = app.getByRole('tablist');
    await openTab(app, 'My Bookings');
    const bookings = await readLoadedView();
    if ((await goBackToStart()) !== 'tabs') return undefined; // My Bookings sends guests to the login page
    await openTab(app, 'Explore');
    const explore = await readLoadedView();
    const counts = { ...explore, text: `${await tabBar.innerText()} ${await cart.innerText()}` };
    const views: Record<string, View> = { bookings, explore, counts };
    if (!/\d/.test(await cart.innerText())) return views;
    await cart.click();
    return { ...views, cart: await readLoadedView() };
  };

  return { openUnrelatedPage, switchMember, readMemberPages };
};
