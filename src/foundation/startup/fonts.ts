import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import type { ThemeFonts } from '../config/theme';
import { useThemeFonts } from '../store/theme';
import { logProblem } from '../util/log';
import { fontFiles, iconFontFile } from './fontFiles';

/** Loads the fonts of a theme, and the icons. The icons are loaded in advance, because the message about a missing
 * internet connection contains one. */
const loadFonts = (fonts: ThemeFonts) =>
  loadAsync({
    Icons: iconFontFile,
    ...Object.fromEntries(Object.values(fonts).map((face) => [face, fontFiles[face]])),
  });

/** Loads the fonts of the current theme. Returns true once this has happened for the first time, and stays true while
 * another theme's fonts are loading. */
export function useFontsReady() {
  const fonts = useThemeFonts();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    loadFonts(fonts)
      .catch((error) => logProblem('Some fonts could not be loaded:', error)) // the phone's own fonts are used instead
      .finally(() => setReady(true));
  }, [fonts]);
  return isReady;
}
