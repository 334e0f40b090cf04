import { allowAllOrientations, lockToPortrait } from '@/platform/orientation';

export { lockToPortrait };

/** Turning the screen while the in-app browser opens or closes would interrupt it. */
const DELAY_MS = 1000;

export const lockToPortraitWithDelay = () => {
  setTimeout(lockToPortrait, DELAY_MS);
};

export const unlockAllOrientationsWithDelay = () => {
  setTimeout(allowAllOrientations, DELAY_MS);
};
