/*
 * Checks sizes derived from a screen of 400 by 1100 points, and the header offset that builds on
 * an image's height.
 */
import {
  getImageHeight,
  getImageWidth,
  getLogoImageHeight,
  getLogoImageWidth,
  getLogoResizedDimensions,
} from './imageSize';
import { getMaxImageOffset } from './useHeaderImageLockAnimation';

// The size must be fixed here, because `./imageSize` calculates its constants once, on import.
jest.mock('@/platform/screenSize', () => ({ getScreenSize: () => ({ width: 400, height: 1100 }) }));

// 32% of 1100 is 352, which beats a minimum of 328 but not one of 400. Results are rounded: 33.3%
// of 400 is 133.2, so 133.
it.each([
  { dimension: 'the height of an image', actual: getImageHeight(32, 328), expected: 352 },
  { dimension: 'the minimum height of an image', actual: getImageHeight(32, 400), expected: 400 },
  { dimension: 'the width of an image', actual: getImageWidth(33.3), expected: 133 },
  { dimension: 'the height of a logo', actual: getLogoImageHeight(12.3), expected: 135 },
  { dimension: 'the width of a logo', actual: getLogoImageWidth(33.3), expected: 133 },
])('calculates $dimension from the size of the screen', ({ actual, expected }) => {
  expect(actual).toBe(expected);
});

// The logo area is 240 wide (0.6 × 400) and 76.36 high (240 × 7 / 22). A ratio of 10 fills the
// width and gives a height of 24. A height of 0 counts as 1, so 10 by 0 gives the same result.
it.each([
  { logo: 'a wide logo', logoSize: [1000, 100], width: 240, height: 24 },
  { logo: 'a square logo', logoSize: [300, 300], width: 76.36, height: 76.36 },
  { logo: 'a logo with the proportions of the logo area', logoSize: [22, 7], width: 240, height: 76.36 },
  { logo: 'a logo without a height', logoSize: [10, 0], width: 240, height: 24 },
])('scales $logo to fit the logo area', ({ logoSize: [logoWidth = 0, logoHeight = 0], width, height }) => {
  const fitted = getLogoResizedDimensions(logoWidth, logoHeight);
  expect(fitted.width).toBeCloseTo(width);
  expect(fitted.height).toBeCloseTo(height);
});

// 328 - 120 - 10 leaves 198. With a header of 400 the result would be -82, so it is raised to 0.
it.each([
  { header: 'smaller than the image', headerHeight: 120, maxOffset: 198 },
  { header: 'taller than the image', headerHeight: 400, maxOffset: 0 },
])(
  'moves the header image up by at most $maxOffset points when the header is $header',
  ({ headerHeight, maxOffset }) => {
    expect(getMaxImageOffset(328, headerHeight)).toBe(maxOffset);
  },
);
