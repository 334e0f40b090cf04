import { Asset } from 'expo-asset';
import { useEffect } from 'react';
import { useThemeFonts } from '../store/theme';
import { logProblem } from '../util/log';
import { fontFiles, iconFontFile } from './fontFiles';

const createFontFaceRule = (face: string, file: number, display: 'block' | 'swap') =>
  `@font-face{font-family:"${face}";src:url(${Asset.fromModule(file).uri});font-display:${display}}`;

const addStyleSheet = (css: string) => {
  const sheet = document.createElement('style');
  sheet.textContent = css;
  document.head.append(sheet);
  return () => sheet.remove();
};

/** Adds the fonts of the current theme to the page. Always returns true, because a browser shows texts in another font
 * until the right one has loaded. */
export function useFontsReady() {
  const fonts = useThemeFonts();
  useEffect(() => {
    addStyleSheet(createFontFaceRule('Icons', iconFontFile, 'block'));
    // Loads the icons in advance, because the message about a missing internet connection contains one.
    document.fonts.load('1em Icons').catch((error) => logProblem('The icons could not be loaded:', error));
  }, []);
  useEffect(
    () =>
      addStyleSheet(
        [...new Set(Object.values(fonts))].map((face) => createFontFaceRule(face, fontFiles[face], 'swap')).join(''),
      ),
    [fonts],
  );
  return true;
}
