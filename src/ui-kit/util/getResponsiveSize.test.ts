/*
 * Sets the screen width and the tablet check per case, then lets the real `getScreenWidth` carry
 * that width into the choice.
 */
import { isTablet } from '@/platform/deviceInfo';
import { getScreenSize } from '@/platform/screenSize';
import { getResponsiveSize } from './getResponsiveSize';

// Only the import of `./screen` reads this zero size, because each case sets its own.
jest.mock('@/platform/screenSize', () => ({ getScreenSize: jest.fn(() => ({ width: 0, height: 0 })) }));

// 320 still counts as small, and the 300-point tablet shows that the tablet check comes before the
// width.
it.each([
  { device: 'a small phone', width: 320, tablet: false, size: 237 },
  { device: 'a phone', width: 321, tablet: false, size: 316 },
  { device: 'a narrow tablet', width: 300, tablet: true, size: '50%' },
])('returns the size $size for $device', ({ width, tablet, size }) => {
  jest.mocked(getScreenSize).mockReturnValue({ width, height: 800 });
  jest.mocked(isTablet).mockReturnValue(tablet);
  expect(getResponsiveSize(237, 316, '50%')).toBe(size);
});
