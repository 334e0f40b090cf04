import { useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import type { RouteParams } from './routeParams';
import type { ScreenName } from './ScreenNames';

type RouteEntry = { name: ScreenName; params?: object };
type NavigationMethods = {
  navigate: (name: ScreenName, params?: object, options?: { pop: boolean }) => void;
  push: (name: ScreenName, params?: object) => void;
  replace: (name: ScreenName, params?: object) => void;
  reset: (state: { index: number; routes: RouteEntry[] }) => void;
  setParams: (params: object) => void;
  goBack: () => void;
  pop: (count?: number) => void;
  popToTop: () => void;
  canGoBack: () => boolean;
  isFocused: () => boolean;
};

/** Returns the functions with which screens navigate. `navigate` goes back to the screen if it is already open; `push`
 * always opens it once more. */
export const useAppNavigation = () => {
  const navigation = useNavigation<NavigationMethods>();
  return useMemo(
    () => ({
      navigate: <Name extends ScreenName>(name: Name, params?: RouteParams[Name]) =>
        navigation.navigate(name, params, { pop: true }),
      push: <Name extends ScreenName>(name: Name, params?: RouteParams[Name]) => navigation.push(name, params),
      /** Replaces this screen, but only while it is the current one. If the member has moved on meanwhile, a late
       * result must not replace the page they are on. */
      replace: <Name extends ScreenName>(name: Name, params?: RouteParams[Name]) => {
        if (navigation.isFocused()) navigation.replace(name, params);
      },
      /** Replaces the whole history with these routes, and shows the last of them. */
      reset: (...routes: RouteEntry[]) => navigation.reset({ index: routes.length - 1, routes }),
      setParams: (params: object) => navigation.setParams(params),
      /** Goes back, but only while this screen is the current one, so that a quick second press doesn't close another
       * page. */
      goBack: () => {
        if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
      },
      pop: (count?: number) => navigation.pop(count),
      popToTop: () => navigation.popToTop(),
      canGoBack: () => navigation.canGoBack(),
      isFocused: () => navigation.isFocused(),
    }),
    [navigation],
  );
};

/** Returns the parameters with which the screen was opened, or an empty object. The name only sets their type. */
export const useRouteParams = <Name extends ScreenName>(_name: Name) =>
  (useRoute().params ?? {}) as Partial<NonNullable<RouteParams[Name]>>;
