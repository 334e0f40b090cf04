/*
 * Gives each of the five tabs its own stack navigator with a single screen, which comes from
 * `tabScreens`. The screen is wrapped in `ScreenFrame`, as the pages of the root stack are, so a
 * screen that fails to render doesn't take the tab bar or the other tabs with it.
 */
import { useThemeColors } from '../store/theme';
import { createStack } from './createStack';
import { ScreenFrame } from './ScreenFrame';
import { tabScreens } from './tabScreens';

/**
 * Shared by all tabs. This object only supplies the components, and each mounted navigator keeps
 * its own state.
 */
const Stack = createStack();

/**
 * Call this at module level only. Each call returns a new component type, so a call during
 * rendering would make React unmount the tab and lose its state. The name serves both as the route
 * and as the key in `tabScreens`, so the two can't differ.
 */
const createTabStack = (name: keyof typeof tabScreens) =>
  function TabStack() {
    // Read inside the component, so that the background follows a change of the theme.
    const colors = useThemeColors();
    return (
      <Stack.Navigator
        screenLayout={ScreenFrame}
        screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.black[600] } }}
      >
        <Stack.Screen name={name} component={tabScreens[name]} />
      </Stack.Navigator>
    );
  };

/**
 * The argument is the inner route. To reach it from outside, `navigate` names the tab and then the
 * screen, such as 'ExploreStack' with `{ screen: 'Explore' }`.
 */
export const ExploreStackNavigator = createTabStack('Explore');
export const ClassesStackNavigator = createTabStack('Classes');
export const MyBookingsStackNavigator = createTabStack('MyBookings');
export const InfoStackNavigator = createTabStack('Info');
export const ProfileStackNavigator = createTabStack('Profile');
