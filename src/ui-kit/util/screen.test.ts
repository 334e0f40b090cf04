/*
 * Checks when content needs to scroll, against a mocked screen 800 points high.
 */
import { enableScrollView } from './screen';

jest.mock('@/platform/screenSize', () => ({ getScreenSize: () => ({ width: 400, height: 800 }) }));

// Content exactly as high as the screen still fits, so scrolling starts at 801.
it.each([
  { contentHeight: 800, canScroll: false },
  { contentHeight: 801, canScroll: true },
])(
  'enableScrollView returns $canScroll for content of $contentHeight points on a screen of 800 points',
  ({ contentHeight, canScroll }) => {
    expect(enableScrollView(contentHeight)).toBe(canScroll);
  },
);
