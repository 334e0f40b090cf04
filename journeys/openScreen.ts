import type { Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';

type Route = { name: ScreenName; params?: object };

/** Takes the navigation from what is on the page. */
const move = (app: Page, route: Route, isAlone: boolean) =>
  app.evaluate(
    ({ route, isAlone }) => {
      type Navigation = {
        getParent: () => Navigation | undefined;
        navigate: (name: string, params?: object) => void;
        reset: (state: object) => void;
      };
      type Drawn = { memoizedProps?: { navigation?: Navigation }; return: Drawn | null };

      const findNavigation = (element: Element) => {
        const key = Object.keys(element).find((name) => name.startsWith('__reactFiber$'));
        let drawn: Drawn | null = key ? Reflect.get(element, key) : null;
        while (drawn && !drawn.memoizedProps?.navigation?.getParent) drawn = drawn.return;
        return drawn?.memoizedProps?.navigation;
      };
      let navigation = [...document.querySelectorAll('[data-testid]')].map(findNavigation).find(Boolean);
      for (let outer = navigation; outer; outer = outer.getParent()) navigation = outer;
      if (!navigation) throw new Error('Nothing on the page knows the navigation');
      if (isAlone) navigation.reset({ index: 0, routes: [route] });
      else navigation.navigate(route.name, route.params);
    },
    { route, isAlone },
  );

/** For a screen to which only a sign-up or a purchase leads: leaves this screen alone in the navigation. */
export const openScreen = (app: Page, name: ScreenName, params?: object) => move(app, { name, params }, true);

/** Saves the way to a screen, and keeps the one back. */
export const goToScreen = (app: Page, name: ScreenName, params?: object) => move(app, { name, params }, false);
