import type { WatchReducedTransparency } from './reducedTransparency.types';

export const watchReducedTransparency: WatchReducedTransparency = (report) => {
  const setting = matchMedia('(prefers-reduced-transparency: reduce)');
  const tell = () => report(setting.matches);
  setting.addEventListener('change', tell);
  tell();
  return () => setting.removeEventListener('change', tell);
};
