import type { Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';

/** For a screen to which only a sign-up or a purchase leads: takes the navigation from what is on the page, and leaves
 * this screen alone in it. */
export const openScreen = (app: Page, name: ScreenName, params?: object) =>
  app.evaluate(
    (route) => {
      type Navigation = { getParent: () => Navigation | undefined; reset: (state: object) => void };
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
      navigation.reset({ index: 0, routes: [route] });
    },
    { name, params },
  );
