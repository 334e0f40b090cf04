import { allowAllOrientations, lockToPortrait } from '@/platform/orientation';

export { lockToPortrait };

/** Gives the in-app browser time to open or close, because rotating the screen meanwhile would interrupt it. */
const DELAY_MS = 1000;

export const lockToPortraitWithDelay = () => {
  setTimeout(lockToPortrait, DELAY_MS);
};

export const unlockAllOrientationsWithDelay = () => {
  setTimeout(allowAllOrientations, DELAY_MS);
};
