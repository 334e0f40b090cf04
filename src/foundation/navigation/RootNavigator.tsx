import { memo, useState } from 'react';
import { Screens } from '../startup/currentScreen';
import { useAppSelector } from '../store/hooks';
import { useThemeColors } from '../store/theme';
import { createStack } from './createStack';
import { homeRoutes, loginRoutes } from './routeGroups';
import { ScreenFrame } from './ScreenFrame';
import { type RootRoute, screens } from './screens';
import { canSwipeBack } from './swipeBack';

const Stack = createStack();

const getRoutes = (screen: Screens): readonly RootRoute[] => {
  if (screen === Screens.LOADING || screen === Screens.LOGO_SPLASH) return ['Loading'];
  if (screen === Screens.INSTALLATION_SELECTION) return ['InstallationSelection'];
  return screen === Screens.LOGIN ? loginRoutes : homeRoutes;
};

/** Returns a key that changes after a logout or a change to another club. The new key makes the navigator close all
 * pages, so that the next member never sees what the previous one had opened. */
const useSessionKey = () => {
  const session = useAppSelector((state) => state.session);
  const [numberedSession, setNumberedSession] = useState({ session, number: 0 });
  if (numberedSession.session !== session) setNumberedSession({ session, number: numberedSession.number + 1 });
  return `session ${numberedSession.number}`;
};

/** The stack of all pages. It contains only the routes for the current state of the app, so that a member's pages can't
 * be opened without a login. */
export const RootNavigator = memo(function RootNavigator({ screen }: { screen: Screens }) {
  const colors = useThemeColors();
  const sessionKey = useSessionKey();
  const showLogo = screen === Screens.LOGO_SPLASH;
  return (
    <Stack.Navigator
      screenLayout={ScreenFrame}
      screenOptions={{
        headerShown: false,
        headerStyle: { backgroundColor: colors.black[500] },
        headerTintColor: colors.gray[100],
        contentStyle: { backgroundColor: colors.black[600] },
        fullScreenGestureEnabled: false, // it would go back when a member slides a switch
      }}
    >
      {getRoutes(screen).map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          navigationKey={sessionKey}
          component={screens[name]}
          options={{
            animation: name === 'InstallationSelection' ? 'none' : undefined,
            gestureEnabled: canSwipeBack(name),
          }}
          initialParams={name === 'Loading' ? { showLogo } : undefined}
        />
      ))}
    </Stack.Navigator>
  );
});
