/*
 * Creates the bottom tabs for phones, with only the names in `TabName` accepted as routes;
 * browsers use `createTabs.web.tsx` instead.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TabName } from './tabs';

export const createTabs = () => createBottomTabNavigator<Record<TabName, object | undefined>>();
