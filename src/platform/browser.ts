import { dismissBrowser, openBrowserAsync, WebBrowserResultType } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import type { Browser } from './browser.types';

const untilAppReturns = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** Android answers as soon as the browser is open, iOS once it is closed. */
export const openInAppBrowser: Browser['openInAppBrowser'] = async (url) => {
  const { type } = await openBrowserAsync(url);
  if (type === WebBrowserResultType.OPENED) await untilAppReturns();
};

export const closeInAppBrowser: Browser['closeInAppBrowser'] = async () => {
  await dismissBrowser();
};

export const openAddress: Browser['openAddress'] = (url) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
