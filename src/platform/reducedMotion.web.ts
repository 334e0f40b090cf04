import { useSyncExternalStore } from 'react';
import type { UseReducedMotion } from './reducedMotion.types';

const getSetting = () => matchMedia('(prefers-reduced-motion: reduce)');

const subscribe = (report: () => void) => {
  const setting = getSetting();
  setting.addEventListener('change', report);
  return () => setting.removeEventListener('change', report);
};

export const useReducedMotion: UseReducedMotion = () => useSyncExternalStore(subscribe, () => getSetting().matches);
