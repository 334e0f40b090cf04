/** Makes browsers blur the page behind the sheet. Without a CSS transition, they don't blur it while a script changes
 * the opacity. Even a transition as short as this one is enough. */
export const blurTransition = { transitionDuration: '16ms', transitionProperty: 'opacity' };
