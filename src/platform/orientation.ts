import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './orientation.types';

export const lockToPortrait: Orientation['lockToPortrait'] = () => lockAsync(OrientationLock.PORTRAIT_UP);

export const allowAllOrientations: Orientation['allowAllOrientations'] = () => lockAsync(OrientationLock.ALL);
