import { Asset } from 'expo-asset';
import { loadAsync } from 'expo-font';
import { useEffect } from 'react';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { useThemeFonts } from '../store/theme';
import { logProblem } from '../util/log';
import { fontFiles } from './fontFiles';

const describeFace = (face: keyof typeof fontFiles) =>
  `@font-face{font-family:"${face}";src:url(${Asset.fromModule(fontFiles[face]).uri});font-display:swap}`;

/** Nobody waits for a font in a browser, which shows the text at once and changes its letters when they come. */
export function useFontsReady() {
  const fonts = useThemeFonts();
  useEffect(() => {
    const sheet = document.createElement('style');
    sheet.textContent = [...new Set(Object.values(fonts))].map(describeFace).join('');
    document.head.append(sheet);
    return () => sheet.remove();
  }, [fonts]);
  useEffect(() => {
    loadAsync(Icon.font).catch((error) => logProblem('No icons could be loaded:', error));
  }, []);
  return true;
}
