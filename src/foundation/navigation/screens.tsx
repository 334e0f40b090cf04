import { type ComponentType, lazy, Suspense } from 'react';
import { View } from 'react-native';
import { PendingScreen } from './PendingScreen';
import { pendingScreens } from './pendingScreens';
import type { ScreenName } from './ScreenNames';

/** A screen's code is fetched and evaluated when it is first shown. */
const screen = (load: () => Promise<ComponentType>): ComponentType => {
  const Screen = lazy(async () => ({ default: await load() }));
  return () => (
    <Suspense fallback={<View />}>
      <Screen />
    </Suspense>
  );
};

/** The screen of each route, a line per screen. */
const builtScreens: Partial<Record<ScreenName, ComponentType>> = {
  BottomTab: screen(async () => (await import('./BottomTabNavigator')).BottomTabNavigator),
  Loading: screen(async () => (await import('./LoadingPage')).LoadingPage),
  LogIn: screen(async () => (await import('@/features/accounts/screens/Login/Login')).Login),
};

export const screens: Partial<Record<ScreenName, ComponentType>> = {
  ...Object.fromEntries(pendingScreens.map((name) => [name, PendingScreen])),
  ...builtScreens,
};
