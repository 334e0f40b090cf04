import { StyleSheet } from 'react-native';
import type { Theme, ThemeColors, ThemeFonts } from '../config/theme';
import { useAppSelector } from './hooks';

const useTheme = () => useAppSelector((state) => state.app.darkTheme);

export const useThemeColors = () => useTheme().colors;
export const useThemeFonts = () => useTheme().fonts;

/** A hook that gives a style sheet, made once per theme however many pieces draw with it. */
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
