/*
 * Creates a native stack whose route names and parameters are checked against `RouteParams`;
 * browsers use `createStack.web.tsx` instead.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteParams } from './routeParams';

export const createStack = () => createNativeStackNavigator<RouteParams>();
