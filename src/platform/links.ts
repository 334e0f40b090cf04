/*
 * Wraps URLs that open the app in link objects, both the one that started it and those that
 * follow.
 */
import { addEventListener, getInitialURL } from 'expo-linking';
import type { Links } from './links.types';

export const getInitialLink: Links['getInitialLink'] = async () => {
  const url = await getInitialURL();
  return url ? { url } : null;
};

export const onLink: Links['onLink'] = (listener) => {
  const subscription = addEventListener('url', ({ url }) => listener({ url }));
  return () => subscription.remove();
};
