import { dismissBrowser, openBrowserAsync, WebBrowserResultType } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import type { Browser } from './browser.types';

const waitUntilAppReturns = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** `openBrowserAsync` resolves when the browser has closed on iOS, but already when it has opened on Android. */
export const openInAppBrowser: Browser['openInAppBrowser'] = async (url) => {
  const { type } = await openBrowserAsync(url);
  if (type === WebBrowserResultType.OPENED) await waitUntilAppReturns();
};

export const closeInAppBrowser: Browser['closeInAppBrowser'] = async () => {
  await dismissBrowser();
};

export const openUrl: Browser['openUrl'] = (url) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
