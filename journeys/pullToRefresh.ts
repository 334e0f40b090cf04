import type { Page } from '@playwright/test';

/** Draws the page down with a finger, from below its header. */
export const pull = async (app: Page) => {
  const touch = await app.context().newCDPSession(app);
  const move = (type: 'touchStart' | 'touchMove', y: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 200, y }] });
  await move('touchStart', 550);
  for (const y of [570, 620, 670, 720]) await move('touchMove', y);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};
