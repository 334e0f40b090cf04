import type { Page } from '@playwright/test';
import { openTab } from './classes';
import { type Club, logIn } from './club';
import { press } from './memberPages';
import { goToScreen } from './openScreen';
import type { createStage, Place, View } from './scenario';

/** What the app asks for by itself some time after a start. */
const START_MS = 6000;
/** Requests about an order wait so long for one another. */
const TURN_MS = 5100;

const findPlace = (app: Page) =>
  app.evaluate(() => {
    const shows = (selector: string) =>
      [...document.querySelectorAll(selector)].some((element) => element.checkVisibility({ visibilityProperty: true }));
    if (shows('[role=dialog][aria-modal=true]')) return 'dialog';
    if (shows('[data-testid="test:id/login_view"]')) return 'login page';
    return shows('[role=tab] [data-testid=ExploreStack]') ? 'tabs' : 'page';
  });

/** What somebody does while the club is slow. Each way tells whether he gets there before the answer. */
export const createWaysOn = (
  app: Page,
  club: Club,
  { meanwhile }: Place,
  { beQuiet, settle }: ReturnType<typeof createStage>,
) => {
  /** Back to the tabs or the login page. Some pages know only the phone's key, others only their arrow. */
  const leave = async () => {
    for (let presses = 0; presses < 12; presses++) {
      const found = await findPlace(app);
      if (found === 'tabs' || found === 'login page') return found;
      const arrow = app.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).first();
      if (found === 'page' && presses % 2 && (await arrow.isVisible())) await arrow.press('Enter');
      else await app.evaluate(() => globalThis.phone?.pressBack());
      await beQuiet();
    }
    return undefined;
  };

  /** Ends on a page on which nothing changes by itself. */
  const goElsewhere = async (isLate: boolean) => {
    if (!(await leave())) return false;
    if (meanwhile) {
      // It may have to wait for the same answer, but only for that.
      await meanwhile(app, club).catch((error: unknown) => {
        if (!isLate) throw error;
      });
      await app.clock.runFor(TURN_MS);
      await beQuiet();
    }
    await goToScreen(app, 'DescriptionPage', { item: { id: 1, name: 'Somewhere else', description: 'All is quiet' } });
    return true;
  };

  const changeMember = async () => {
    const place = await leave();
    const [last] = (await club.requests('POST', '/auth/login')).slice(-1);
    if (place === 'tabs' && last) {
      await goToScreen(app, 'Settings');
      await press(app, 'Logout');
      await press(app, 'YES');
    } else if (place === 'tabs') {
      await openTab(app, 'Profile');
      await press(app, 'LOGIN');
    }
    if (!place || (await app.getByRole('button', { name: 'LOGIN' }).isDisabled())) return false;
    await logIn(app, last?.rawBody.includes('anna') ? 'bo' : 'anna');
    await app.getByRole('tab').first().waitFor();
    await beQuiet();
    await app.clock.runFor(START_MS);
    return true;
  };

  const lookOnceLoaded = async () => {
    let view = await settle();
    for (let tries = 0; tries < 10 && /fetching|loading/i.test(view.text); tries++) view = await settle();
    return view;
  };
  /** The bookings, the cart, and how many the app says there are; nothing where nobody is in. */
  const lookAround = async () => {
    if ((await leave()) !== 'tabs') return undefined;
    const cart = app.getByTestId('test:id/cart_button').filter({ visible: true });
    const tabBar = app.getByRole('tablist');
    await openTab(app, 'My Bookings');
    const bookings = await lookOnceLoaded();
    if ((await leave()) !== 'tabs') return undefined; // guests are asked to log in there
    await openTab(app, 'Explore');
    const offers = await lookOnceLoaded();
    const counts = { ...offers, text: `${await tabBar.innerText()} ${await cart.innerText()}` };
    const views: Record<string, View> = { bookings, offers, counts };
    if (!/\d/.test(await cart.innerText())) return views;
    await cart.click();
    return { ...views, cart: await lookOnceLoaded() };
  };

  return { goElsewhere, changeMember, lookAround };
};
