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

/** On iOS, `openBrowserAsync` resolves when the browser has closed. On Android, it resolves as soon as the browser has
 * opened, so this function waits until the member returns to the app. */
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
