import { Asset } from 'expo-asset';
import { useEffect } from 'react';
import { useThemeFonts } from '../store/theme';
import { logProblem } from '../util/log';
import { fontFiles, iconFontFile } from './fontFiles';

const describeFace = (face: string, file: number, display: 'block' | 'swap') =>
  `@font-face{font-family:"${face}";src:url(${Asset.fromModule(file).uri});font-display:${display}}`;

const addFaces = (faces: string) => {
  const sheet = document.createElement('style');
  sheet.textContent = faces;
  document.head.append(sheet);
  return () => sheet.remove();
};

/** Nobody waits for a font in a browser, which shows the text at once and changes its letters when they come. */
export function useFontsReady() {
  const fonts = useThemeFonts();
  useEffect(() => {
    addFaces(describeFace('Icons', iconFontFile, 'block'));
    // Now, not when it is needed: without a network it would be too late to fetch the one that says so.
    document.fonts.load('1em Icons').catch((error) => logProblem('No icons could be loaded:', error));
  }, []);
  useEffect(
    () =>
      addFaces([...new Set(Object.values(fonts))].map((face) => describeFace(face, fontFiles[face], 'swap')).join('')),
    [fonts],
  );
  return true;
}
