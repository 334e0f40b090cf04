import type { ThemeFonts } from '../config/theme';

/**
 * Kept apart from the faces, because no theme chooses it: phones and browsers load it whatever the
 * theme is.
 */
export const iconFontFile: number = require('@/assets/fonts/Icons.ttf');

/**
 * The key type makes the compiler demand a file for every face that `ThemeFonts` allows.
 */
export const fontFiles: Record<ThemeFonts[keyof ThemeFonts], number> = {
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
