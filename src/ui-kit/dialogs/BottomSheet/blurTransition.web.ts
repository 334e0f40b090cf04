/** Browsers leave the page sharp behind a layer that only scripts have faded in. A transition of their own, be it this
 * short, makes them blur it. */
export const blurFade = { transitionDuration: '16ms', transitionProperty: 'opacity' };
