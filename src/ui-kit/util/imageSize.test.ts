import {
  getImageHeight,
  getImageWidth,
  getLogoImageHeight,
  getLogoImageWidth,
  getLogoResizedDimensions,
} from './imageSize';
import { getLockDistance } from './useHeaderImageLockAnimation';

jest.mock('@/platform/screenSize', () => ({ getScreenSize: () => ({ width: 400, height: 1100 }) }));

it.each([
  { size: 'the height of an image', measured: getImageHeight(32, 328), share: 352 },
  { size: 'the least height of an image', measured: getImageHeight(32, 400), share: 400 },
  { size: 'the width of an image', measured: getImageWidth(33.3), share: 133 },
  { size: 'the height of a logo', measured: getLogoImageHeight(12.3), share: 135 },
  { size: 'the width of a logo', measured: getLogoImageWidth(33.3), share: 133 },
])('$size is a share of the screen', ({ measured, share }) => {
  expect(measured).toBe(share);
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
