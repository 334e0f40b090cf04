import { openInAppBrowser } from '@/platform/browser';
import { lockToPortraitWithDelay, unlockAllOrientationsWithDelay } from './orientationLock';

/** Shows a contract that may be read sideways; answers, once it is closed, whether it could be opened. */
export const openContract = async (documentUrl: string) => {
  unlockAllOrientationsWithDelay();
  const wasOpened = await openInAppBrowser(documentUrl).then(
    () => true,
    () => false,
  );
  lockToPortraitWithDelay();
  return wasOpened;
};
