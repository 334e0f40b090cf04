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

const routesOf = (screen: Screens): readonly RootRoute[] => {
  if (screen === Screens.LOADING || screen === Screens.LOGO_SPLASH) return ['Loading'];
  if (screen === Screens.INSTALLATION_SELECTION) return ['InstallationSelection'];
  return screen === Screens.LOGIN ? loginRoutes : homeRoutes;
};

/** Another one for each member and installation, with whom all pages close, also those that anybody may see. */
const useSessionKey = () => {
  const session = useAppSelector((state) => state.session);
  const [last, setLast] = useState({ session, number: 0 });
  if (last.session !== session) setLast({ session, number: last.number + 1 });
  return `session ${last.number}`;
};

/** Only the routes of the present state exist: nobody reaches a member's screen without a login. */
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
        fullScreenGestureEnabled: false, // which would go back where a member slides a switch
      }}
    >
      {routesOf(screen).map((name) => (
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
