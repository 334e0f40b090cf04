import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '../store/theme';
import { TabItem } from './TabItem';
import { type TabName, tabs } from './tabs';

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'> & { bookingCount: number; onPressClasses: () => void };

const PADDING_WITHOUT_INSET = 15;

/** The tab bar at the bottom of the screen. The navigation library's own tab bar would render every icon twice. */
export function TabBar({ state, navigation, bookingCount, onPressClasses }: Props) {
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles();
  const pressTab = (name: TabName) => {
    const route = state.routes.find((candidate) => candidate.name === name);
    if (!route) return;
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (defaultPrevented) return;
    // Called even if the schedule is already open, because a press also resets its filters.
    if (name === 'ClassesStack') onPressClasses();
    else if (route !== state.routes[state.index])
      navigation.dispatch({ ...CommonActions.navigate(route), target: state.key });
  };
  // `stablePressTab` never changes, so that the memoized tabs don't re-render.
  const latestPressTab = useRef(pressTab);
  latestPressTab.current = pressTab;
  const stablePressTab = useCallback((name: TabName) => latestPressTab.current(name), []);
  return (
    <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: bottom || PADDING_WITHOUT_INSET }]}>
      {state.routes.map((route, index) => {
        const tab = tabs.find(({ name }) => name === route.name);
        return tab ? (
          <TabItem
            key={route.key}
            {...tab}
            isFocused={index === state.index}
            badgeCount={tab.name === 'MyBookingsStack' ? bookingCount : 0}
            onPress={stablePressTab}
          />
        ) : null;
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: { backgroundColor: colors.black[500], flexDirection: 'row', paddingTop: 5 },
}));
