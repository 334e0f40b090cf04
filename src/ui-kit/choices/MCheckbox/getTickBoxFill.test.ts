import { defaultDarkTheme } from '@/foundation/config/theme';
import { getTickBoxFill } from './getTickBoxFill';

const { colors } = defaultDarkTheme;
const { accent, black, gray, primary } = colors;

it.each([
  { isTicked: true, disabled: false, isPasswordRule: false, fill: primary[100] },
  { isTicked: true, disabled: false, isPasswordRule: true, fill: accent[100] },
  { isTicked: false, disabled: false, isPasswordRule: false, fill: gray[100] },
  { isTicked: false, disabled: false, isPasswordRule: true, fill: black[200] },
  { isTicked: true, disabled: true, isPasswordRule: true, fill: accent[100] },
  { isTicked: true, disabled: true, isPasswordRule: false, fill: black[200] },
  { isTicked: false, disabled: true, isPasswordRule: false, fill: black[200] },
])(
  'fills a checkbox with $fill if isTicked is $isTicked, disabled is $disabled and isPasswordRule is $isPasswordRule',
  ({ fill, ...state }) => {
    expect(getTickBoxFill(state, colors)).toBe(fill);
  },
);
