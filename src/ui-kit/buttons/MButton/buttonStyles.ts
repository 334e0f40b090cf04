import { ButtonStates } from '@/foundation/config/enums';
import { getButtonBgColor, getButtonBorderColor, type ThemeColors } from '@/foundation/config/theme';
import { darken } from '@/foundation/util/colors';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';

export type ButtonColors = {
  state?: ButtonStates;
  btnBgColor?: string;
  btnBorderColor?: string;
  /** "sm" fills the buttons that are named outlined_enabled, outlined_error and outlined_disabled. */
  size?: string;
  /** "VYR" is the app's own colour, for use before a club's theme is loaded. */
  theme?: string;
};

const getPaints = (
  buttonType: string,
  { state = ButtonStates.enabled, btnBgColor, btnBorderColor, size, theme }: ButtonColors,
  colors: ThemeColors,
) => {
  const own = theme === 'VYR' && colors.primary[400];
  return {
    base: getButtonBgColor(buttonType, state, colors),
    baseBorder: getButtonBorderColor(state, colors),
    clear: colors.transparent,
    clearUnlessSmall: size === 'sm' ? colors.gray[100] : colors.transparent,
    enabled: btnBgColor || own || colors.primary[200],
    enabledBorder: btnBorderColor || own || colors.primary[300],
    error: btnBgColor || colors.accent[300],
    errorBorder: btnBorderColor || colors.accent[300],
    disabled: btnBgColor || colors.black[400],
    disabledBorder: btnBorderColor || colors.black[400],
  };
};

type Paint = keyof ReturnType<typeof getPaints>;
type Look = {
  fill: Paint;
  border: Paint;
  borderWidth: number;
  paddingVertical: number;
  borderRadius: number;
  textType: MTextType;
  labelOpacity: number;
  staysClearWhenDisabled: boolean;
};

const defaultLook: Look = {
  fill: 'base',
  border: 'baseBorder',
  borderWidth: 0,
  paddingVertical: 10,
  borderRadius: 25,
  textType: 'primarySmBoldUpper',
  labelOpacity: 1,
  staysClearWhenDisabled: false,
};

const outlined = { fill: 'clear', borderWidth: 2, staysClearWhenDisabled: true } as const;
const outlinedVariant = { fill: 'clearUnlessSmall', borderWidth: 2 } as const;

/** Each type by what sets it apart from the default look. */
const looks = {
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
  outlined_enabled: { ...outlinedVariant, border: 'enabledBorder' },
  contained_error: { fill: 'error' },
  outlined_error: { ...outlinedVariant, border: 'errorBorder' },
  contained_disabled: { fill: 'disabled', labelOpacity: 0.5 },
  outlined_disabled: { ...outlinedVariant, border: 'disabledBorder', labelOpacity: 0.5 },
  primary_link: { fill: 'clear', textType: 'secondaryLgExtraBold', labelOpacity: 0.8 },
} satisfies Record<string, Partial<Look>>;

export type MButtonType = keyof typeof looks;

const PRESSED_SHADE = 0.5;

export const getButtonLook = (
  buttonType: MButtonType | undefined,
  disabled: boolean,
  chosenColors: ButtonColors,
  colors: ThemeColors,
) => {
  const paints = getPaints(buttonType ?? '', chosenColors, colors);
  const look: Look = { ...defaultLook, ...(buttonType && looks[buttonType]) };
  const { borderWidth, borderRadius, paddingVertical, textType, labelOpacity } = look;
  const backgroundColor = disabled && !look.staysClearWhenDisabled ? colors.black[400] : paints[look.fill];
  const borderColor = paints[look.border];
  const box = { borderWidth, borderRadius, paddingVertical, backgroundColor, borderColor };
  return {
    box,
    pressedBox: {
      ...box,
      backgroundColor: darken(backgroundColor, PRESSED_SHADE),
      borderColor: darken(borderColor, PRESSED_SHADE),
    },
    textType,
    labelOpacity,
    labelColor: chosenColors.state === ButtonStates.disabled ? colors.gray[400] : colors.gray[100],
  };
};
