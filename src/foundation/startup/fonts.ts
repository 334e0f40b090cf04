import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import type { ThemeFonts } from '../config/theme';
import { useThemeFonts } from '../store/theme';
import { logProblem } from '../util/log';
import { fontFiles, iconFontFile } from './fontFiles';

/** The icons come with them: without a network it would be too late to fetch the one that says so. */
const loadFonts = (fonts: ThemeFonts) =>
  loadAsync({
    Icons: iconFontFile,
    ...Object.fromEntries(Object.values(fonts).map((face) => [face, fontFiles[face]])),
  });

/** Loads only the faces that the theme names. True once the first ones are there: a later theme interrupts nobody. */
export function useFontsReady() {
  const fonts = useThemeFonts();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    loadFonts(fonts)
      .catch((error) => logProblem('Some fonts could not be loaded:', error)) // the device's own fonts take their place
      .finally(() => setReady(true));
  }, [fonts]);
  return isReady;
}
