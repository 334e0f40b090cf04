import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { enableScreens } from 'react-native-screens';
import { TabBar } from './TabBar';
import type { TabName } from './tabs';
import { useBottomTabs } from './useBottomTabs';

// As on phones. Without it, a browser's keyboard and screen reader would wander through the tabs behind.
enableScreens();

const Tab = createBottomTabNavigator<Record<TabName, object | undefined>>();

export function BottomTabNavigator() {
  const { firstTab, shownTabs, bookingCount, openClasses } = useBottomTabs();
  return (
    <Tab.Navigator
      initialRouteName={firstTab}
      screenOptions={{ headerShown: false }}
      tabBar={(bar) => <TabBar {...bar} bookingCount={bookingCount} onPressClasses={openClasses} />}
    >
      {shownTabs.map(({ name, component }) => (
        <Tab.Screen key={name} name={name} component={component} />
      ))}
    </Tab.Navigator>
  );
}
