import type { WatchReachability } from './reachability.types';

export const watchReachability: WatchReachability = (report) => {
  const tell = () => report(navigator.onLine);
  const changes = ['online', 'offline'];
  changes.forEach((change) => {
    window.addEventListener(change, tell);
  });
  tell();
  return () => {
    changes.forEach((change) => {
      window.removeEventListener(change, tell);
    });
  };
};
