import { initialScreenSize } from './screen';

// All sizes depend on the screen at the start of the app, so images keep their size when the phone is rotated.
const { width: screenWidth, height: screenHeight } = initialScreenSize;
const LOGO_BOX_RATIO = 22 / 7;
const LOGO_BOX_WIDTH = 0.6 * screenWidth;
const LOGO_BOX_HEIGHT = LOGO_BOX_WIDTH / LOGO_BOX_RATIO;

const getPercentOf = (size: number, percent: number) => Math.round((size * percent) / 100);

export const getImageHeight = (percent: number, minimum = 0) => Math.max(getPercentOf(screenHeight, percent), minimum);
export const getImageWidth = (percent: number, minimum = 0) => Math.max(getPercentOf(screenWidth, percent), minimum);
export const getLogoImageHeight = (percent: number) => getPercentOf(screenHeight, percent);
export const getLogoImageWidth = (percent: number) => getPercentOf(screenWidth, percent);

/** Scales a club's logo to fit the area that pages reserve for it, and also returns the size of that area. */
export const getLogoResizedDimensions = (logoWidth: number, logoHeight: number) => {
  const ratio = Math.abs(logoWidth) / Math.max(Math.abs(logoHeight), 1);
  return {
    width: Math.min(LOGO_BOX_WIDTH, LOGO_BOX_HEIGHT * ratio),
    height: Math.min(LOGO_BOX_HEIGHT, LOGO_BOX_WIDTH / ratio),
    displayAreaWidth: LOGO_BOX_WIDTH,
    displayAreaHeight: LOGO_BOX_HEIGHT,
  };
};
