/** On a phone the page is blurred however the layer above it appears. */
export const blurFade = {};
