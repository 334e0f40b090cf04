import { getImageHeight, getImageWidth, getLogoResizedDimensions } from './imageSize';
import { getLockDistance } from './useHeaderImageLockAnimation';

jest.mock('@/platform/screenSize', () => ({ getScreenSize: () => ({ width: 400, height: 1100 }) }));

it('takes a share of the screen, but never less than the minimum', () => {
  expect(getImageHeight(32, 328)).toBe(352);
  expect(getImageHeight(32, 400)).toBe(400);
  expect(getImageWidth(33.3)).toBe(133);
});

it.each([
  { logo: 'a wide logo', size: [1000, 100], width: 240, height: 24 },
  { logo: 'a square logo', size: [300, 300], width: 76.36, height: 76.36 },
  { logo: 'a logo of the same proportions as its box', size: [22, 7], width: 240, height: 76.36 },
  { logo: 'a logo without a height', size: [10, 0], width: 240, height: 24 },
])('fits $logo into the logo box', ({ size: [logoWidth = 0, logoHeight = 0], width, height }) => {
  const fitted = getLogoResizedDimensions(logoWidth, logoHeight);
  expect(fitted.width).toBeCloseTo(width);
  expect(fitted.height).toBeCloseTo(height);
});

it.each([
  { header: 'of the usual height', headerHeight: 120, distance: 198 },
  { header: 'taller than the image', headerHeight: 400, distance: 0 },
])('moves the image until a header $header is left', ({ headerHeight, distance }) => {
  expect(getLockDistance(328, headerHeight)).toBe(distance);
});
