import type { Page } from '@playwright/test';

/** Pulls the page down with a simulated finger, starting below the header. */
export const pullToRefresh = async (app: Page) => {
  const devTools = await app.context().newCDPSession(app);
  const sendTouch = (type: 'touchStart' | 'touchMove', y: number) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 200, y }] });
  await sendTouch('touchStart', 550);
  for (const y of [570, 620, 670, 720]) await sendTouch('touchMove', y);
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};
