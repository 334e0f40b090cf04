/*
 * Measures the whole screen, including the area behind system bars.
 */
import { Dimensions } from 'react-native';
import type { GetScreenSize } from './screenSize.types';

export const getScreenSize: GetScreenSize = () => Dimensions.get('screen');
