import { createTabs } from './createTabs';
import { TabBar } from './TabBar';
import { useBottomTabs } from './useBottomTabs';

const Tab = createTabs();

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
