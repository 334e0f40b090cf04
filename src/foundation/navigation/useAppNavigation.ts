import { useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import type { RouteParams } from './routeParams';
import type { ScreenName } from './ScreenNames';

type Entry = { name: ScreenName; params?: object };
type Moves = {
  navigate: (name: ScreenName, params?: object, options?: { pop: boolean }) => void;
  push: (name: ScreenName, params?: object) => void;
  replace: (name: ScreenName, params?: object) => void;
  reset: (state: { index: number; routes: Entry[] }) => void;
  setParams: (params: object) => void;
  goBack: () => void;
  pop: (count?: number) => void;
  popToTop: () => void;
  canGoBack: () => boolean;
  isFocused: () => boolean;
};

/** How every screen moves on. `navigate` goes back to a copy that is already open; `push` always opens a new one. */
export const useAppNavigation = () => {
  const navigation = useNavigation<Moves>();
  return useMemo(
    () => ({
      navigate: <Name extends ScreenName>(name: Name, params?: RouteParams[Name]) =>
        navigation.navigate(name, params, { pop: true }),
      push: <Name extends ScreenName>(name: Name, params?: RouteParams[Name]) => navigation.push(name, params),
      /** Only the screen in front: work that ends late must not take away where the member has gone meanwhile. */
      replace: <Name extends ScreenName>(name: Name, params?: RouteParams[Name]) => {
        if (navigation.isFocused()) navigation.replace(name, params);
      },
      /** Makes these the only entries; the last one shows. */
      reset: (...routes: Entry[]) => navigation.reset({ index: routes.length - 1, routes }),
      setParams: (params: object) => navigation.setParams(params),
      /** Only from the screen in front: a quick second press must not take the one below along. */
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

/** What the screen was opened with; an empty record when with nothing. */
export const useRouteParams = <Name extends ScreenName>(_name: Name) =>
  (useRoute().params ?? {}) as Partial<NonNullable<RouteParams[Name]>>;
