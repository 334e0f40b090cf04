import { enableScrollView } from './screen';

jest.mock('@/platform/screenSize', () => ({ getScreenSize: () => ({ width: 400, height: 800 }) }));

it.each([
  { contentHeight: 800, scrolls: false },
  { contentHeight: 801, scrolls: true },
])('content of $contentHeight points scrolls: $scrolls', ({ contentHeight, scrolls }) => {
  expect(enableScrollView(contentHeight)).toBe(scrolls);
});
