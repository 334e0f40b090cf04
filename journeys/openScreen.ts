import type { Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';

type Route = { name: ScreenName; params?: object };

/** Opens a screen by calling React Navigation directly. Its `navigation` object is dug out of React's internal data
 * about the page's elements. */
const changeScreen = (app: Page, route: Route, { clearsHistory }: { clearsHistory: boolean }) =>
  app.evaluate(
    ({ route, clearsHistory }) => {
      type Navigation = {
        getParent: () => Navigation | undefined;
        navigate: (name: string, params?: object) => void;
        reset: (state: object) => void;
      };
      type Fiber = { memoizedProps?: { navigation?: Navigation }; return: Fiber | null };

      const findNavigation = (element: Element) => {
        const key = Object.keys(element).find((name) => name.startsWith('__reactFiber$'));
        let fiber: Fiber | null = key ? Reflect.get(element, key) : null;
        while (fiber && !fiber.memoizedProps?.navigation?.getParent) fiber = fiber.return;
        return fiber?.memoizedProps?.navigation;
      };
      let navigation = [...document.querySelectorAll('[data-testid]')].map(findNavigation).find(Boolean);
      // The screens outside the tabs belong to the outermost navigator.
      for (let ancestor = navigation; ancestor; ancestor = ancestor.getParent()) navigation = ancestor;
      if (!navigation) throw new Error('No element on the page has a navigation object');
      if (clearsHistory) navigation.reset({ index: 0, routes: [route] });
      else navigation.navigate(route.name, route.params);
    },
    { route, clearsHistory },
  );

/** Opens a screen without any screen to go back to, as after a sign-up or a purchase. */
export const resetToScreen = (app: Page, name: ScreenName, params?: object) =>
  changeScreen(app, { name, params }, { clearsHistory: true });

/** Opens a screen on top of the current one, so that the member can go back. */
export const navigateToScreen = (app: Page, name: ScreenName, params?: object) =>
  changeScreen(app, { name, params }, { clearsHistory: false });
