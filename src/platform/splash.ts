/*
 * Controls the native splash screen: `keepSplash` must run before the system hides the screen by
 * itself, and `hideSplash` ends that hold.
 */
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './splash.types';

export const keepSplash: Splash['keepSplash'] = async () => {
  // Awaited instead of returned, because it resolves to a boolean, while the type promises
  // nothing.
  await preventAutoHideAsync();
};

export const hideSplash: Splash['hideSplash'] = () => hideAsync();
