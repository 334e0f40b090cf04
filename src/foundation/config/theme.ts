/*
 * Defines the app's default colours and fonts, and derives a club's themes and the button colours
 * from them. `getUpdatedDarkTheme` and `getUpdatedLightTheme` first find out which configurations
 * a club has, then pass the suitable one to `getUpdatedTheme`. That function returns a new theme
 * and leaves the default one unchanged. The button functions take the colours of the resulting
 * theme, so a club's primary colour also reaches its enabled buttons.
 */
import type { ThemeConfig } from '../models/records';
import { darken, fade, isColor, setOpacity } from '../util/colors';
import { ButtonStates } from './enums';

const defaultColors = {
  gray: { 100: '#FFFFFF', 200: 'rgba(238, 237, 255, 0.2)', 300: '#EEEDFF', 400: '#A0A3BD', 500: '#9CA3AF' },
  black: {
    0: 'rgba(0, 0, 0, 0)',
    100: '#C4D0D9',
    200: '#788897',
    300: 'rgba(0, 0, 0, 0.3)',
    400: '#4B5D6C',
    500: '#293845',
    600: '#121212',
    700: 'rgba(0, 0, 0, 0.83)',
  },
  primary: {
    100: '#FF820C',
    200: '#9370DB',
    300: 'rgba(255, 130, 12, 0.5)',
    400: '#0FAEEE',
    500: '#F07400',
    600: 'rgba(255, 130, 12, 0.2)',
  },
  accent: {
    100: 'rgba(26, 174, 159, 0.7)',
    200: '#1AAE9F',
    300: '#FF577F',
    400: '#D3455B',
    500: 'rgba(251, 188, 5, 0.7)',
    600: '#F7C325',
    700: '#0FAEEE',
    800: 'rgba(115, 115, 115, 0.8)',
    900: '#FF6767',
    1000: '#022948',
    1100: '#450A1C',
    1200: '#91D4FD',
    1300: '#FDA6B7',
    1400: '#66182E',
    1500: '#FB5A82',
    1600: '#05472A',
    1700: '#3ACA92',
    1800: '#054066',
    1900: '#20ADE8',
    2000: '#533A07',
    2100: '#F9B82C',
    2200: '#FED585',
    2300: '#94E5BE',
  },
  transparent: 'transparent',
};

/**
 * The names must be spelled as in the font names, because '-Bold' is appended to them: 'Lora'
 * gives 'Lora-Bold'.
 */
const primaryFontFamilies = [
  'Oswald',
  'PlayfairDisplay',
  'Roboto',
  'Raleway',
  'PTSans',
  'NunitoSans',
  'Lora',
  'Montserrat',
  'JosefinSans',
  'OpenSans',
] as const;

/**
 * A missing family finds no match either, so it gives 'Oswald-Bold', as an unknown one does.
 */
export const getPrimaryFontVariations = (family?: string) => ({
  bold: `${primaryFontFamilies.find((fontFamily) => fontFamily === family) ?? 'Oswald'}-Bold` as const,
});

export const getSecondaryFontVariations = () =>
  ({
    medium: 'Lato-Medium',
    bold: 'Lato-Bold',
    extraBold: 'Lato-ExtraBold',
    regular: 'Lato-Regular',
    italic: 'Lato-Italic',
    light: 'Lato-Light',
  }) as const;

/** Returns the font for each text style. A club chooses only the primary one, for titles. */
export const getFontVariations = (family?: string) => {
  const secondary = getSecondaryFontVariations();
  return {
    primaryBold: getPrimaryFontVariations(family).bold,
    secondaryMedium: secondary.medium,
    secondaryBold: secondary.bold,
    secondaryExtraBold: secondary.extraBold,
    secondaryRegular: secondary.regular,
    secondaryItalic: secondary.italic,
    secondaryLight: secondary.light,
  };
};

/**
 * Derived from the default colours, so a new shade there becomes part of the type. The shades have
 * the type `string`, which lets a club's colour replace them.
 */
export type ThemeColors = typeof defaultColors;
export type ThemeFonts = ReturnType<typeof getFontVariations>;
export type Theme = { colors: ThemeColors; fonts: ThemeFonts };

export const defaultFonts: ThemeFonts = getFontVariations();
/**
 * Both default themes share the same colour and font objects. Changing one of these in place would
 * change the other theme too.
 */
export const defaultDarkTheme: Theme = { colors: defaultColors, fonts: defaultFonts };
export const defaultLightTheme: Theme = { colors: defaultColors, fonts: defaultFonts };

/**
 * Shade 400 is left out on purpose of the result, so it keeps its default when the shades are
 * merged. Shade 200 becomes the configured colour itself, although its default differs from that
 * of shade 100.
 */
const getPrimaryColors = (primaryColor: string) => ({
  100: primaryColor,
  200: primaryColor,
  300: setOpacity(primaryColor, 0.5),
  500: darken(primaryColor, 0.05),
  600: setOpacity(primaryColor, 0.2),
});

/** Applies the primary colour and the font that a club has configured. Ignores an invalid colour, and uses the default
 * font instead of an unknown one. */
export const getUpdatedTheme = ({ colors }: Theme, { primaryColor, primaryFont }: ThemeConfig): Theme => {
  // An empty object changes nothing when it is spread below, so all default shades remain.
  // `primaryColor` is tested first because it can be missing.
  const changes = primaryColor && isColor(primaryColor) ? getPrimaryColors(primaryColor) : {};
  return {
    colors: { ...colors, primary: { ...colors.primary, ...changes } },
    fonts: getFontVariations(primaryFont?.family),
  };
};

/** The appearances (dark, light) for which a club has configured a theme. */
export enum ThemeExistence {
  /**
   * This member has the value 0, which is falsy, so compare with `===` instead of testing for
   * truth.
   */
  DARK_ONLY,
  LIGHT_ONLY,
  BOTH,
  NONE,
}

/**
 * Looks only at whether there are keys. A configuration with an invalid colour still counts as
 * configured, and then `getUpdatedTheme` keeps the default colours.
 */
const isConfigured = (config: ThemeConfig) => Object.keys(config).length > 0;

/**
 * For example, `{}` for dark and a primary colour for light give `LIGHT_ONLY`, and then both
 * themes use the light configuration. With `NONE`, each theme is updated with its own empty
 * configuration, which leaves its defaults.
 */
export const resolveThemeExistence = (darkConfig: ThemeConfig, lightConfig: ThemeConfig) => {
  if (isConfigured(darkConfig)) return isConfigured(lightConfig) ? ThemeExistence.BOTH : ThemeExistence.DARK_ONLY;
  return isConfigured(lightConfig) ? ThemeExistence.LIGHT_ONLY : ThemeExistence.NONE;
};

/** Applies the club's light configuration, or the dark one if the club has only that. */
export const getUpdatedLightTheme = (
  darkTheme: Theme,
  lightTheme: Theme,
  darkConfig: ThemeConfig,
  lightConfig: ThemeConfig,
) =>
  resolveThemeExistence(darkConfig, lightConfig) === ThemeExistence.DARK_ONLY
    ? getUpdatedTheme(darkTheme, darkConfig)
    : getUpdatedTheme(lightTheme, lightConfig);

/** Applies the club's dark configuration, or the light one if the club has only that. */
export const getUpdatedDarkTheme = (
  darkTheme: Theme,
  lightTheme: Theme,
  darkConfig: ThemeConfig,
  lightConfig: ThemeConfig,
) =>
  resolveThemeExistence(darkConfig, lightConfig) === ThemeExistence.LIGHT_ONLY
    ? getUpdatedTheme(lightTheme, lightConfig)
    : getUpdatedTheme(darkTheme, darkConfig);

/**
 * Button types that aren't listed here get an opaque fill if the state's colour is opaque.
 */
const fadedButtonTypes = ['cta_1_contained', 'cta_3_contained', 'cta_5_contained', 'cta_6_contained'];

/**
 * The button's type has no influence on the border. A state other than enabled and error gets the
 * grey of a disabled button.
 */
export const getButtonBorderColor = (state: ButtonStates, colors: ThemeColors) => {
  if (state === ButtonStates.enabled) return colors.primary[100];
  return state === ButtonStates.error ? colors.accent[300] : colors.black[400];
};

/**
 * Starts from the border colour, so that fill and border always match. By default, an enabled
 * `cta_1_contained` turns '#FF820C' into 'rgba(255, 130, 12, 0.8)', while `cta_2_contained` keeps
 * '#FF820C'.
 */
export const getButtonBgColor = (buttonType: string, state: ButtonStates, colors: ThemeColors) => {
  const color = getButtonBorderColor(state, colors);
  return fadedButtonTypes.includes(buttonType) ? fade(color, 0.2) : color;
};
