import {
  createNavigatorFactory,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Layer, type LayerNavigatorProps } from './Layer';
import type { RouteParams } from './routeParams';

type Props = LayerNavigatorProps<StackNavigationState<ParamListBase>, NativeStackNavigationOptions>;

/** A stack navigator for the browser. Like on a phone, the pages below the current one stay mounted. The library's own
 * stack would add code for headers and gestures, which our screens don't use, to the first download. */
function LayeredStack(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    state.routes.map(({ key }, index) => (
      <Layer key={key} isVisible={index === state.index} style={descriptors[key]?.options.contentStyle}>
        {descriptors[key]?.render()}
      </Layer>
    )),
  );
}

type Stack = ReturnType<typeof createNativeStackNavigator<RouteParams>>;
export const createStack = () => createNavigatorFactory(LayeredStack as ComponentType<Props>)() as unknown as Stack;
