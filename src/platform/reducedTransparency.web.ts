/*
 * Reports the browser's transparency setting through a media query.
 */
import type { WatchReducedTransparency } from './reducedTransparency.types';

export const watchReducedTransparency: WatchReducedTransparency = (report) => {
  const setting = matchMedia('(prefers-reduced-transparency: reduce)');
  const reportSetting = () => report(setting.matches);
  setting.addEventListener('change', reportSetting);
  // The query only announces changes, so this reports the initial setting.
  reportSetting();
  return () => setting.removeEventListener('change', reportSetting);
};
