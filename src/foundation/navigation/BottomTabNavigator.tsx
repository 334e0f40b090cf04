import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';
import { makeStyles, useThemeColors } from '../store/theme';
import { TabItem } from './TabItem';
import type { TabName } from './tabs';
import { useBottomTabs } from './useBottomTabs';

// As on phones. Without it, a browser's keyboard and screen reader would wander through the tabs behind.
enableScreens();

const Tab = createBottomTabNavigator<Record<TabName, object | undefined>>();

const BAR_HEIGHT = 75;
const SPACE_WITHOUT_INSET = 15;

const spokenLabels: Record<TabName, string> = {
  ExploreStack: 'explore',
  ClassesStack: 'classes',
  MyBookingsStack: 'My Bookings',
  InfoStack: 'info',
  ProfileStack: 'profile',
};

export function BottomTabNavigator() {
  const { firstTab, shownTabs, bookingCount, openClasses } = useBottomTabs();
  const { bottom } = useSafeAreaInsets();
  const colors = useThemeColors();
  const styles = useStyles();
  const bookingsLabel = `${spokenLabels.MyBookingsStack} with ${bookingCount} number of bookings`;
  return (
    <Tab.Navigator
      initialRouteName={firstTab}
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        tabBarAllowFontScaling: false,
        tabBarActiveTintColor: colors.gray[100],
        tabBarInactiveTintColor: colors.gray[100],
        tabBarStyle: [styles.bar, { height: BAR_HEIGHT + bottom, paddingBottom: bottom || SPACE_WITHOUT_INSET }],
        tabBarIconStyle: styles.icon,
      }}
    >
      {shownTabs.map(({ name, component, icon, label }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          options={{
            tabBarAccessibilityLabel: name === 'MyBookingsStack' && bookingCount ? bookingsLabel : spokenLabels[name],
            tabBarIcon: ({ focused, size }) => (
              <TabItem name={name} icon={icon} label={label} isFocused={focused} size={size} />
            ),
            ...(name === 'MyBookingsStack' &&
              bookingCount > 0 && { tabBarBadge: bookingCount, tabBarBadgeStyle: styles.badge }),
          }}
          listeners={
            name === 'ClassesStack'
              ? {
                  tabPress: (event) => {
                    event.preventDefault();
                    openClasses();
                  },
                }
              : undefined
          }
        />
      ))}
    </Tab.Navigator>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: { backgroundColor: colors.black[500], borderTopColor: colors.gray[200], borderTopWidth: 1 },
  // Narrow on wide screens too, because the badge hangs on its corner.
  icon: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: 8,
    flex: 1,
    justifyContent: 'center',
    maxWidth: 84,
    width: '100%',
  },
  badge: {
    backgroundColor: '#B71D35',
    borderColor: colors.black[500],
    borderRadius: 12,
    borderWidth: 2,
    color: colors.gray[100],
    fontSize: 8,
    fontWeight: '900',
    height: 24,
    minWidth: 24,
    top: 10,
  },
}));
