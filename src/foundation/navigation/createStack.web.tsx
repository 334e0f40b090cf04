import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteParams } from './routeParams';

type State = StackNavigationState<ParamListBase>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  State,
  NativeStackNavigationOptions,
  Record<string, never>,
  unknown
>;

/** Keeps the pages below drawn, as phones do. Headers and gestures, which our screens do without, stay out of the page's
 * first script. */
function PlainStack(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    state.routes.map(({ key }, index) => {
      const descriptor = descriptors[key];
      return (
        <View
          key={key}
          style={[
            StyleSheet.absoluteFill,
            descriptor?.options.contentStyle,
            { display: index === state.index ? 'flex' : 'none' },
          ]}
        >
          {descriptor?.render()}
        </View>
      );
    }),
  );
}

type Stack = ReturnType<typeof createNativeStackNavigator<RouteParams>>;
export const createStack = () => createNavigatorFactory(PlainStack as ComponentType<Props>)() as unknown as Stack;
