import { reloadAppAsync } from 'expo';
import { isEnabled, reloadAsync } from 'expo-updates';
import type { RestartApp } from './restart.types';

/** A fetched update starts with the restart; development builds have no updates and reload what they have. */
export const restartApp: RestartApp = () => (isEnabled ? reloadAsync() : reloadAppAsync());
