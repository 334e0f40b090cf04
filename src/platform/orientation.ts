import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './orientation.types';

export const lockToPortrait: Orientation['lockToPortrait'] = () => lockAsync(OrientationLock.PORTRAIT_UP);

/** Some iPhones refuse it, as they never stand on their head, and then get all others. */
export const allowAllOrientations: Orientation['allowAllOrientations'] = () =>
  lockAsync(OrientationLock.ALL).catch(() => lockAsync(OrientationLock.DEFAULT));
