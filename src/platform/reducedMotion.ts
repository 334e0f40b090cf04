/*
 * Keeps the system's motion setting in the state of each component that uses it.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { UseReducedMotion } from './reducedMotion.types';

export const useReducedMotion: UseReducedMotion = () => {
  // Stays false until the system has answered, shortly after the first render.
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);
    return () => subscription.remove();
  }, []);
  return isReduced;
};
