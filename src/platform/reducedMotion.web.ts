/*
 * Reads the setting from one media query that all components share.
 */
import { useSyncExternalStore } from 'react';
import type { UseReducedMotion } from './reducedMotion.types';

const setting = matchMedia('(prefers-reduced-motion: reduce)');

/**
 * Defined outside the hook, because React would resubscribe whenever this function changed.
 */
const subscribe = (report: () => void) => {
  setting.addEventListener('change', report);
  return () => setting.removeEventListener('change', report);
};

export const useReducedMotion: UseReducedMotion = () => useSyncExternalStore(subscribe, () => setting.matches);
