import type { Browser } from './browser.types';

const CLOSED_CHECK_MS = 250;

let inAppBrowser: Window | null = null;

const isWebAddress = (url: string) => /^https?:/i.test(url);

/** `noopener` would leave no way to see the tab close, so the tab is cut off from this page by hand. */
function openTab(url: string): Window | null {
  const tab = isWebAddress(url) ? window.open('', '_blank') : null;
  if (!tab) return null;
  tab.opener = null;
  tab.location.href = url;
  return tab;
}

const untilClosed = (tab: Window) =>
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
  await untilClosed(inAppBrowser);
};

export const closeInAppBrowser: Browser['closeInAppBrowser'] = async () => inAppBrowser?.close();

/** Mail and phone addresses start their program and leave the page where it is. */
export const openAddress: Browser['openAddress'] = async (url) => {
  if (!/^(mailto|tel|sms):/i.test(url)) return openTab(url) !== null;
  location.assign(url);
  return true;
};
