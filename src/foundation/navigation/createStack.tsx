import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteParams } from './routeParams';

/** A stack of the app's routes. */
export const createStack = () => createNativeStackNavigator<RouteParams>();
