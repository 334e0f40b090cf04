import { StyleSheet } from 'react-native';
import type { Theme, ThemeColors, ThemeFonts } from '../config/theme';
import { useAppSelector } from './hooks';

/** The app always uses the dark theme, whatever the phone's settings are. */
const useTheme = () => useAppSelector((state) => state.app.darkTheme);

export const useThemeColors = () => useTheme().colors;
export const useThemeFonts = () => useTheme().fonts;

/** Returns a hook that returns the style sheet for the current theme. The sheet is created once per theme, not once per
 * component instance. */
export const makeStyles = <Styles extends StyleSheet.NamedStyles<Styles>>(
  build: (colors: ThemeColors, fonts: ThemeFonts) => Styles,
) => {
  const sheets = new WeakMap<Theme, Styles>();
  return () => {
    const theme = useTheme();
    const sheet = sheets.get(theme) ?? StyleSheet.create(build(theme.colors, theme.fonts));
    sheets.set(theme, sheet);
    return sheet;
  };
};
