import Feather from '@expo/vector-icons/Feather';
import { type FontSource, loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { KitIcon } from '@/ui-kit/pictures/KitIcon/KitIcon';
import type { ThemeFonts } from '../config/theme';
import { useThemeFonts } from '../store/theme';
import { logProblem } from '../util/log';

const fontFiles: Record<ThemeFonts[keyof ThemeFonts], FontSource> = {
  'Lato-Light': require('@/assets/fonts/Lato-Light.ttf'),
  'Lato-Regular': require('@/assets/fonts/Lato-Regular.ttf'),
  'Lato-Italic': require('@/assets/fonts/Lato-Italic.ttf'),
  'Lato-Medium': require('@/assets/fonts/Lato-Medium.ttf'),
  'Lato-Bold': require('@/assets/fonts/Lato-Bold.ttf'),
  'Lato-ExtraBold': require('@/assets/fonts/Lato-ExtraBold.ttf'),
  'Oswald-Bold': require('@/assets/fonts/Oswald-Bold.ttf'),
  'PlayfairDisplay-Bold': require('@/assets/fonts/PlayfairDisplay-Bold.ttf'),
  'Roboto-Bold': require('@/assets/fonts/Roboto-Bold.ttf'),
  'Raleway-Bold': require('@/assets/fonts/Raleway-Bold.ttf'),
  'PTSans-Bold': require('@/assets/fonts/PTSans-Bold.ttf'),
  'NunitoSans-Bold': require('@/assets/fonts/NunitoSans-Bold.ttf'),
  'Lora-Bold': require('@/assets/fonts/Lora-Bold.ttf'),
  'Montserrat-Bold': require('@/assets/fonts/Montserrat-Bold.ttf'),
  'JosefinSans-Bold': require('@/assets/fonts/JosefinSans-Bold.ttf'),
  'OpenSans-Bold': require('@/assets/fonts/OpenSans-Bold.ttf'),
};

/** The icons come with them: without a network it would be too late to fetch the one that says so. */
const loadFonts = (fonts: ThemeFonts) =>
  loadAsync({
    ...Feather.font,
    ...KitIcon.font,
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
