/*
 * Checks the fill of a tick box for combinations of ticked, disabled and password rule, against
 * the colours of the default dark theme.
 */
import { defaultDarkTheme } from '@/foundation/config/theme';
import { getTickBoxFill } from './getTickBoxFill';

const { colors } = defaultDarkTheme;
const { accent, black, gray, primary } = colors;

// The two boxes that are both ticked and disabled show the order of the checks: the password rule
// keeps `accent[100]`, while the ordinary box turns to `black[200]`.
it.each([
  { box: 'a ticked box', isTicked: true, disabled: false, isPasswordRule: false, fill: primary[100] },
  {
    box: 'the box of a fulfilled password rule',
    isTicked: true,
    disabled: false,
    isPasswordRule: true,
    fill: accent[100],
  },
  { box: 'an empty box', isTicked: false, disabled: false, isPasswordRule: false, fill: gray[100] },
  {
    box: 'the box of a broken password rule',
    isTicked: false,
    disabled: false,
    isPasswordRule: true,
    fill: black[200],
  },
  {
    box: 'the disabled box of a fulfilled password rule',
    isTicked: true,
    disabled: true,
    isPasswordRule: true,
    fill: accent[100],
  },
  { box: 'a ticked, disabled box', isTicked: true, disabled: true, isPasswordRule: false, fill: black[200] },
  { box: 'an empty, disabled box', isTicked: false, disabled: true, isPasswordRule: false, fill: black[200] },
])('fills $box with the colour $fill', ({ fill, ...state }) => {
  // `state` still contains `box`, which is only there for the test name and which the function
  // ignores.
  expect(getTickBoxFill(state, colors)).toBe(fill);
});
