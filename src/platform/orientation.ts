import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './orientation.types';

export const lockToPortrait: Orientation['lockToPortrait'] = () => lockAsync(OrientationLock.PORTRAIT_UP);

/** Some iPhones don't support the upside-down orientation and reject `ALL`. `DEFAULT` allows all others. */
export const allowAllOrientations: Orientation['allowAllOrientations'] = () =>
  lockAsync(OrientationLock.ALL).catch(() => lockAsync(OrientationLock.DEFAULT));
