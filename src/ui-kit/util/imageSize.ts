import { screenAtStart } from './screen';

const { width: screenWidth, height: screenHeight } = screenAtStart;
const LOGO_BOX_RATIO = 22 / 7;
const LOGO_BOX_WIDTH = 0.6 * screenWidth;
const LOGO_BOX_HEIGHT = LOGO_BOX_WIDTH / LOGO_BOX_RATIO;

const getShare = (size: number, percent: number) => Math.round((size * percent) / 100);

export const getImageHeight = (percent: number, minimum = 0) => Math.max(getShare(screenHeight, percent), minimum);
export const getImageWidth = (percent: number, minimum = 0) => Math.max(getShare(screenWidth, percent), minimum);
export const getLogoImageHeight = (percent: number) => getShare(screenHeight, percent);
export const getLogoImageWidth = (percent: number) => getShare(screenWidth, percent);

/** Fits a club's logo into the box that pages keep free for it. */
export const getLogoResizedDimensions = (logoWidth: number, logoHeight: number) => {
  const ratio = Math.abs(logoWidth) / Math.max(Math.abs(logoHeight), 1);
  return {
    width: Math.min(LOGO_BOX_WIDTH, LOGO_BOX_HEIGHT * ratio),
    height: Math.min(LOGO_BOX_HEIGHT, LOGO_BOX_WIDTH / ratio),
    displayAreaWidth: LOGO_BOX_WIDTH,
    displayAreaHeight: LOGO_BOX_HEIGHT,
  };
};
