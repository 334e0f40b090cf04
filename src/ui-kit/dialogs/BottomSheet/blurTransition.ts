/** Empty, because only browsers need a CSS transition to blur the page behind the sheet. */
export const blurTransition = {};
