import { openInAppBrowser } from '@/platform/browser';
import { lockToPortraitWithDelay, unlockAllOrientationsWithDelay } from './orientationLock';

/** Opens a contract, which can also be read in landscape. Resolves to true when the member closes the contract, or to
 * false if it could not be opened. */
export const openContract = async (documentUrl: string) => {
  unlockAllOrientationsWithDelay();
  const wasOpened = await openInAppBrowser(documentUrl).then(
    () => true,
    () => false,
  );
  lockToPortraitWithDelay();
  return wasOpened;
};
