import { AccessibilityInfo } from 'react-native';
import type { WatchReducedTransparency } from './reducedTransparency.types';

/** Only iOS has this setting. Android always reports false. */
export const watchReducedTransparency: WatchReducedTransparency = (report) => {
  void AccessibilityInfo.isReduceTransparencyEnabled().then(report);
  const subscription = AccessibilityInfo.addEventListener('reduceTransparencyChanged', report);
  return () => subscription.remove();
};
