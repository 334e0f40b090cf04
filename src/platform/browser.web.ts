import type { Browser } from './browser.types';

const CLOSED_CHECK_MS = 250;

let inAppBrowser: Window | null = null;

const isWebUrl = (url: string) => /^https?:/i.test(url);

/** Opens a web page in a new tab that can't access this page. Returns null if the browser blocks the tab, or if the URL
 * isn't a web page. With the option `noopener`, `window.open` would always return null, and the app couldn't notice
 * when the tab closes. */
function openTab(url: string): Window | null {
  const tab = isWebUrl(url) ? window.open('', '_blank') : null;
  if (!tab) return null;
  tab.opener = null;
  tab.location.href = url;
  return tab;
}

const waitUntilClosed = (tab: Window) =>
  new Promise<void>((resolve) => {
    const timer = setInterval(() => {
      if (!tab.closed) return;
      clearInterval(timer);
      resolve();
    }, CLOSED_CHECK_MS);
  });

export const openInAppBrowser: Browser['openInAppBrowser'] = async (url) => {
  inAppBrowser = openTab(url);
  if (!inAppBrowser) throw new Error('The browser did not open a tab');
  await waitUntilClosed(inAppBrowser);
};

export const closeInAppBrowser: Browser['closeInAppBrowser'] = async () => inAppBrowser?.close();

/** Email, phone and SMS links need no new tab: they open another program, and this page stays open. */
export const openUrl: Browser['openUrl'] = async (url) => {
  if (!/^(mailto|tel|sms):/i.test(url)) return openTab(url) !== null;
  location.assign(url);
  return true;
};
