/*
 * Builds the tab navigator for browsers from the library's `TabRouter` and its own simple layout.
 * The router decides which tab is current, and `LayeredTabs` turns that state into one layer for
 * each opened tab, with the tab bar below them. The result is cast to the type of the native tabs,
 * so that callers can use either variant in the same way.
 */
import type {
  BottomTabBarProps,
  BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ComponentType, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer, type LayerNavigatorProps } from './Layer';
import type { TabName } from './tabs';

type Props = LayerNavigatorProps<TabNavigationState<ParamListBase>, BottomTabNavigationOptions> & {
  /**
   * Receives only these two values, so a tab bar that needs more of the library's props wouldn't
   * work in the browser.
   */
  tabBar: (bar: Pick<BottomTabBarProps, 'state' | 'navigation'>) => ReactNode;
};

/** A tab navigator for the browser. A tab is mounted when it is first opened, and stays mounted. */
function LayeredTabs({ tabBar, ...props }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
  // A ref instead of a state, because the set is filled and read in the same render and needs no
  // second one. It only grows, so a tab stays mounted until the navigator itself goes away.
  const openedTabs = useRef(new Set<string>()).current;
  // This has to come before the layers are built, or a tab opened for the first time would stay
  // empty in this render.
  openedTabs.add(state.routes[state.index]?.key ?? '');
  // If a member opens the first tab and then the third, both have a layer and only the third is
  // visible, while the second gives `null` until it is opened. `render` supplies the navigation
  // context that the screens need.
  return render(
    <View style={styles.page}>
      <View style={styles.page}>
        {state.routes.map(({ key }, index) =>
          openedTabs.has(key) ? (
            <Layer key={key} isVisible={index === state.index}>
              {descriptors[key]?.render()}
            </Layer>
          ) : null,
        )}
      </View>
      {tabBar({ state, navigation: navigation as unknown as BottomTabBarProps['navigation'] })}
    </View>,
  );
}

/**
 * Used for the outer and the inner view. The inner one takes all the height that the tab bar
 * leaves.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });

type Tabs = ReturnType<typeof createBottomTabNavigator<Record<TabName, object | undefined>>>;
/**
 * The cast through `unknown` turns off the compiler's comparison of the two navigators.
 * `LayeredTabs` itself reads no screen options, so an option for the look of a tab compiles here
 * but doesn't change this layout.
 */
export const createTabs = () => createNavigatorFactory(LayeredTabs as ComponentType<Props>)() as unknown as Tabs;
