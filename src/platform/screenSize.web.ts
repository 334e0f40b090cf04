import { Dimensions } from 'react-native';
import type { GetScreenSize } from './screenSize.types';

/** Returns the window's size, because a web page can't cover the rest of the screen. */
export const getScreenSize: GetScreenSize = () => Dimensions.get('window');
