import { reloadAppAsync } from 'expo';
import { isEnabled, reloadAsync } from 'expo-updates';
import type { RestartApp } from './restart.types';

/** `reloadAsync` also installs a downloaded update, but doesn't work in development builds. */
export const restartApp: RestartApp = () => (isEnabled ? reloadAsync() : reloadAppAsync());
