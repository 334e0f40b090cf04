import { ButtonStates } from '@/foundation/config/enums';
import { getButtonBgColor, getButtonBorderColor, type ThemeColors } from '@/foundation/config/theme';
import { darken } from '@/foundation/util/colors';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';

export type ButtonColorOptions = {
  /** Only affects the colours. An `MButton` ignores presses if its prop `disabled` is set. */
  state?: ButtonStates;
  btnBgColor?: string;
  btnBorderColor?: string;
  /** "sm" gives the types `outlined_enabled`, `outlined_error` and `outlined_disabled` a white fill. */
  size?: string;
  /** "VYR" gives the types `contained_enabled` and `outlined_enabled` the app's own colour instead of the club's. */
  theme?: string;
};

/** Returns the button colours by name. `defaultStyle` and `styleOverrides` say which of them a button type uses for its
 * fill and its border. */
const getPalette = (
  buttonType: string,
  { state = ButtonStates.enabled, btnBgColor, btnBorderColor, size, theme }: ButtonColorOptions,
  colors: ThemeColors,
) => {
  const vyrColor = theme === 'VYR' && colors.primary[400]; // the app's own colour instead of the club's
  return {
    fillForState: getButtonBgColor(buttonType, state, colors),
    borderForState: getButtonBorderColor(state, colors),
    clear: colors.transparent,
    clearUnlessSmall: size === 'sm' ? colors.gray[100] : colors.transparent,
    enabled: btnBgColor || vyrColor || colors.primary[200],
    enabledBorder: btnBorderColor || vyrColor || colors.primary[300],
    error: btnBgColor || colors.accent[300],
    errorBorder: btnBorderColor || colors.accent[300],
    disabled: btnBgColor || colors.black[400],
    disabledBorder: btnBorderColor || colors.black[400],
  };
};

type PaletteKey = keyof ReturnType<typeof getPalette>;
type ButtonStyle = {
  fill: PaletteKey;
  border: PaletteKey;
  borderWidth: number;
  paddingVertical: number;
  borderRadius: number;
  textType: MTextType;
  labelOpacity: number;
  staysTransparentWhenDisabled: boolean;
};

const defaultStyle: ButtonStyle = {
  fill: 'fillForState',
  border: 'borderForState',
  borderWidth: 0,
  paddingVertical: 10,
  borderRadius: 25,
  textType: 'primarySmBoldUpper',
  labelOpacity: 1,
  staysTransparentWhenDisabled: false,
};

const outlined = { fill: 'clear', borderWidth: 2, staysTransparentWhenDisabled: true } as const;
const outlinedUnlessSmall = { fill: 'clearUnlessSmall', borderWidth: 2 } as const;

/** The differences between each button type and `defaultStyle`. */
const styleOverrides = {
  cta_1_contained: { paddingVertical: 8, textType: 'primaryXsBoldUpper' },
  cta_1_outlined: { ...outlined, paddingVertical: 6, textType: 'primaryXsBoldUpper' },
  cta_2_contained: { paddingVertical: 9 },
  cta_2_outlined: { ...outlined, paddingVertical: 9 },
  cta_3_contained: { paddingVertical: 5, textType: 'primaryMdBoldUpper' },
  cta_3_outlined: { ...outlined, paddingVertical: 5, textType: 'primaryMdBoldUpper' },
  cta_4_contained: { paddingVertical: 14, textType: 'secondaryMdRegular' },
  cta_4_outlined: { ...outlined, borderWidth: 1, paddingVertical: 14, textType: 'secondaryMdRegular' },
  cta_5_contained: { border: 'clear', borderWidth: 2, paddingVertical: 6, textType: 'primaryXsBoldUpper' },
  cta_5_outlined: { ...outlined, paddingVertical: 6, textType: 'primaryXsBoldUpper' },
  cta_6_contained: { paddingVertical: 16, borderRadius: 40, textType: 'primaryMdBoldUpper' },
  cta_6_outlined: { ...outlined, paddingVertical: 16, borderRadius: 40, textType: 'primaryMdBoldUpper' },
  large_contained: { paddingVertical: 9, textType: 'primaryMdBoldUpper' },
  large_outlined: { ...outlined, borderWidth: 1, paddingVertical: 9, textType: 'primaryMdBoldUpper' },
  contained_enabled: { fill: 'enabled' },
  outlined_enabled: { ...outlinedUnlessSmall, border: 'enabledBorder' },
  contained_error: { fill: 'error' },
  outlined_error: { ...outlinedUnlessSmall, border: 'errorBorder' },
  contained_disabled: { fill: 'disabled', labelOpacity: 0.5 },
  outlined_disabled: { ...outlinedUnlessSmall, border: 'disabledBorder', labelOpacity: 0.5 },
  primary_link: { fill: 'clear', textType: 'secondaryLgExtraBold', labelOpacity: 0.8 },
} satisfies Record<string, Partial<ButtonStyle>>;

export type MButtonType = keyof typeof styleOverrides;

const PRESSED_DARKENING = 0.5;

type ButtonStyleOptions = ButtonColorOptions & { buttonType?: MButtonType; disabled?: boolean };

/** Returns the styles of a button's box, pressed box and label. `disabled` only greys out the fill, while `state` can
 * also change the border and the label. */
export const getButtonStyle = ({ buttonType, disabled, ...colorOptions }: ButtonStyleOptions, colors: ThemeColors) => {
  const palette = getPalette(buttonType ?? '', colorOptions, colors);
  const buttonStyle: ButtonStyle = { ...defaultStyle, ...(buttonType && styleOverrides[buttonType]) };
  const { borderWidth, borderRadius, paddingVertical, textType, labelOpacity } = buttonStyle;
  const isGreyedOut = disabled && !buttonStyle.staysTransparentWhenDisabled;
  const backgroundColor = isGreyedOut ? colors.black[400] : palette[buttonStyle.fill];
  const borderColor = palette[buttonStyle.border];
  const box = { borderWidth, borderRadius, paddingVertical, backgroundColor, borderColor };
  return {
    box,
    pressedBox: {
      ...box,
      backgroundColor: darken(backgroundColor, PRESSED_DARKENING),
      borderColor: darken(borderColor, PRESSED_DARKENING),
    },
    textType,
    labelOpacity,
    labelColor: colorOptions.state === ButtonStates.disabled ? colors.gray[400] : colors.gray[100],
  };
};
