/*
 * Reports the browser's own online status, which can be true without internet access.
 */
import type { WatchReachability } from './reachability.types';

export const watchReachability: WatchReachability = (report) => {
  const reportStatus = () => report(navigator.onLine);
  const changes = ['online', 'offline'];
  changes.forEach((change) => {
    window.addEventListener(change, reportStatus);
  });
  // The events only announce changes, so the current status is reported here.
  reportStatus();
  return () => {
    changes.forEach((change) => {
      window.removeEventListener(change, reportStatus);
    });
  };
};
