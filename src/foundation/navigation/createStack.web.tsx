import {
  createNavigatorFactory,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Layer, type LayersProps } from './Layer';
import type { RouteParams } from './routeParams';

type Props = LayersProps<StackNavigationState<ParamListBase>, NativeStackNavigationOptions>;

/** Keeps the pages below drawn, as phones do. Headers and gestures, which our screens do without, stay out of the page's
 * first script. */
function PlainStack(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    state.routes.map(({ key }, index) => (
      <Layer key={key} isShown={index === state.index} style={descriptors[key]?.options.contentStyle}>
        {descriptors[key]?.render()}
      </Layer>
    )),
  );
}

type Stack = ReturnType<typeof createNativeStackNavigator<RouteParams>>;
export const createStack = () => createNavigatorFactory(PlainStack as ComponentType<Props>)() as unknown as Stack;
