/*
 * Feeds the tabs, the booking count and the class handler from `useBottomTabs` into the navigator
 * and its custom bar.
 */
import { createTabs } from './createTabs';
import { TabBar } from './TabBar';
import { useBottomTabs } from './useBottomTabs';

/**
 * Created once, outside the component, because a new navigator per render would remount the
 * screens.
 */
const Tab = createTabs();

/** The home page of members and guests, with its tabs. */
export function BottomTabNavigator() {
  const { firstTab, visibleTabs, bookingCount, openClasses } = useBottomTabs();
  return (
    <Tab.Navigator
      initialRouteName={firstTab}
      screenOptions={{ headerShown: false }}
      tabBar={(bar) => <TabBar {...bar} bookingCount={bookingCount} onPressClasses={openClasses} />}
    >
      {visibleTabs.map(({ name, component }) => (
        <Tab.Screen key={name} name={name} component={component} />
      ))}
    </Tab.Navigator>
  );
}
