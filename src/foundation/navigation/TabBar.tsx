import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '../store/theme';
import { TabItem } from './TabItem';
import { type TabName, tabs } from './tabs';

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'> & { bookingCount: number; onPressClasses: () => void };

const SPACE_WITHOUT_INSET = 15;

/** The library's own bar draws every icon twice. */
export function TabBar({ state, navigation, bookingCount, onPressClasses }: Props) {
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles();
  const press = (name: TabName) => {
    const route = state.routes.find((one) => one.name === name);
    if (!route) return;
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (defaultPrevented) return;
    if (name === 'ClassesStack') onPressClasses();
    else if (route !== state.routes[state.index])
      navigation.dispatch({ ...CommonActions.navigate(route), target: state.key });
  };
  const latestPress = useRef(press);
  latestPress.current = press;
  const steadyPress = useCallback((name: TabName) => latestPress.current(name), []);
  return (
    <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: bottom || SPACE_WITHOUT_INSET }]}>
      {state.routes.map((route, index) => {
        const tab = tabs.find(({ name }) => name === route.name);
        return tab ? (
          <TabItem
            key={route.key}
            {...tab}
            isFocused={index === state.index}
            count={tab.name === 'MyBookingsStack' ? bookingCount : 0}
            onPress={steadyPress}
          />
        ) : null;
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: { backgroundColor: colors.black[500], flexDirection: 'row', paddingTop: 5 },
}));
