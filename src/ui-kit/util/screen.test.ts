import { enableScrollView } from './screen';

jest.mock('@/platform/screenSize', () => ({ getScreenSize: () => ({ width: 400, height: 800 }) }));

it.each([
  { contentHeight: 800, canScroll: false },
  { contentHeight: 801, canScroll: true },
])(
  'lets content of $contentHeight points scroll on a screen of 800 points: $canScroll',
  ({ contentHeight, canScroll }) => {
    expect(enableScrollView(contentHeight)).toBe(canScroll);
  },
);
