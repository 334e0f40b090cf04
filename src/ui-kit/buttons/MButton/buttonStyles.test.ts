/*
 * Checks the colours that `getButtonStyle` picks from the default dark theme. A table covers how
 * the button type, `disabled`, `state`, the size, the theme and the caller's own colours combine,
 * and a separate test covers the pressed look.
 */
import { ButtonStates } from '@/foundation/config/enums';
import { defaultDarkTheme } from '@/foundation/config/theme';
import { type ButtonColorOptions, getButtonStyle, type MButtonType } from './buttonStyles';

const { colors } = defaultDarkTheme;
const { primary, accent, black, gray, transparent } = colors;
const { disabled: isDisabled, error } = ButtonStates;

/**
 * `fill` is checked in each case. A case that leaves out `border` or `label` makes no claim about
 * that colour.
 */
type Case = {
  situation: string;
  type?: MButtonType;
  disabled?: boolean;
  options?: ButtonColorOptions;
  fill: string;
  border?: string;
  label?: string;
};

// Cases in pairs show that `disabled` and `state` differ: for `large_contained`, `disabled` alone
// greys the fill, and only the disabled state also greys the label. `large_outlined` stays
// transparent either way, but its border turns grey with the state. `outlined_disabled` does get
// the grey fill from `disabled`, and keeps the border colour set by the caller. A caller's colour
// also wins over the "VYR" theme.
it.each<Case>([
  { situation: 'by default', type: 'large_contained', fill: primary[100], label: gray[100] },
  { situation: 'if `disabled` is set', type: 'large_contained', disabled: true, fill: black[400], label: gray[100] },
  {
    situation: 'in the disabled state',
    type: 'large_contained',
    disabled: true,
    options: { state: isDisabled },
    fill: black[400],
    label: gray[400],
  },
  {
    situation: 'if `disabled` is set',
    type: 'large_outlined',
    disabled: true,
    fill: transparent,
    border: primary[100],
  },
  {
    situation: 'in the disabled state',
    type: 'large_outlined',
    disabled: true,
    options: { state: isDisabled },
    fill: transparent,
    border: black[400],
  },
  { situation: 'by default', type: 'cta_1_contained', fill: 'rgba(255, 130, 12, 0.8)' },
  { situation: 'if `disabled` is set', type: 'cta_1_contained', disabled: true, fill: black[400] },
  { situation: 'in the error state', type: 'cta_2_contained', options: { state: error }, fill: accent[300] },
  { situation: 'by default', type: 'cta_5_contained', fill: 'rgba(255, 130, 12, 0.8)', border: transparent },
  { situation: 'by default', type: 'contained_enabled', fill: primary[200] },
  { situation: "without a club's theme", type: 'contained_enabled', options: { theme: 'VYR' }, fill: primary[400] },
  {
    situation: 'if the caller sets this colour',
    type: 'contained_enabled',
    options: { theme: 'VYR', btnBgColor: 'red' },
    fill: 'red',
  },
  {
    situation: "without a club's theme",
    type: 'outlined_enabled',
    options: { theme: 'VYR' },
    fill: transparent,
    border: primary[400],
  },
  {
    situation: 'if it is small',
    type: 'outlined_error',
    options: { size: 'sm' },
    fill: gray[100],
    border: accent[300],
  },
  {
    situation: 'if `disabled` is set',
    type: 'outlined_disabled',
    disabled: true,
    options: { btnBorderColor: 'red' },
    fill: black[400],
    border: 'red',
  },
  { situation: 'by default', type: undefined, fill: primary[100] },
])('fills a button of the type $type with the colour $fill $situation', ({ type, disabled, options, ...expected }) => {
  const { box, labelColor } = getButtonStyle({ buttonType: type, disabled, ...options }, colors);
  // A missing `border` or `label` defaults to the actual result, so the comparison below is
  // trivially true for it.
  const { fill, border = box.borderColor, label = labelColor } = expected;
  expect([box.backgroundColor, box.borderColor, labelColor]).toEqual([fill, border, label]);
});

it('darkens only the border of a pressed button without a fill', () => {
  // The border of this type is `primary[100]` in the default state, and the expected value is that
  // colour darkened. The fill must stay transparent, or a press would make the button look filled.
  const { pressedBox } = getButtonStyle({ buttonType: 'large_outlined' }, colors);
  expect(pressedBox).toMatchObject({ backgroundColor: transparent, borderColor: 'rgba(134, 65, 0, 1)' });
});
