import { Dimensions } from 'react-native';
import type { GetScreenSize } from './screenSize.types';

/** A page covers its window and never the monitor around it. */
export const getScreenSize: GetScreenSize = () => Dimensions.get('window');
