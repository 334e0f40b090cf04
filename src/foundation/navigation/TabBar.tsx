import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '../store/theme';
import { TabItem } from './TabItem';
import { tabs } from './tabs';

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'> & { bookingCount: number; onPressClasses: () => void };

const SPACE_WITHOUT_INSET = 15;

/** The library's own bar draws every icon twice. */
export function TabBar({ state, navigation, bookingCount, onPressClasses }: Props) {
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles();
  return (
    <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: bottom || SPACE_WITHOUT_INSET }]}>
      {state.routes.map((route, index) => {
        const isFocused = state.index === index;
        const press = () => {
          const { defaultPrevented } = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          });
          if (defaultPrevented) return;
          if (route.name === 'ClassesStack') onPressClasses();
          else if (!isFocused) navigation.dispatch({ ...CommonActions.navigate(route), target: state.key });
        };
        const tab = tabs.find(({ name }) => name === route.name);
        return tab ? (
          <TabItem
            key={route.key}
            {...tab}
            isFocused={isFocused}
            count={tab.name === 'MyBookingsStack' ? bookingCount : 0}
            onPress={press}
          />
        ) : null;
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: { backgroundColor: colors.black[500], flexDirection: 'row', paddingTop: 5 },
}));
