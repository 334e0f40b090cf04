import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { memo } from 'react';
import { Screens } from '../startup/currentScreen';
import { useThemeColors } from '../store/theme';
import { createStack } from './createStack';
import { homeRoutes, loginRoutes } from './routeGroups';
import { ScreenFrame } from './ScreenFrame';
import { type RootRoute, screens } from './screens';

const Stack = createStack();

const routesOf = (screen: Screens): readonly RootRoute[] => {
  if (screen === Screens.LOADING || screen === Screens.LOGO_SPLASH) return ['Loading'];
  if (screen === Screens.INSTALLATION_SELECTION) return ['InstallationSelection'];
  return screen === Screens.LOGIN ? loginRoutes : homeRoutes;
};

const noWayBack: NativeStackNavigationOptions = { gestureEnabled: false };
const ownOptions: Partial<Record<RootRoute, NativeStackNavigationOptions>> = {
  InstallationSelection: { animation: 'none' },
  PaymentResult: noWayBack,
  Receipt: noWayBack,
  OrderConfirm: noWayBack,
  ServicesBookingSuccess: noWayBack,
  OnboardingCompleted: noWayBack,
};

/** Only the routes of the present state exist: nobody reaches a member's screen without a login. */
export const RootNavigator = memo(function RootNavigator({ screen }: { screen: Screens }) {
  const colors = useThemeColors();
  const showLogo = screen === Screens.LOGO_SPLASH;
  return (
    <Stack.Navigator
      screenLayout={ScreenFrame}
      screenOptions={{
        headerShown: false,
        headerStyle: { backgroundColor: colors.black[500] },
        headerTintColor: colors.gray[100],
        contentStyle: { backgroundColor: colors.black[600] },
      }}
    >
      {routesOf(screen).map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name]}
          options={ownOptions[name]}
          initialParams={name === 'Loading' ? { showLogo } : undefined}
        />
      ))}
    </Stack.Navigator>
  );
});
