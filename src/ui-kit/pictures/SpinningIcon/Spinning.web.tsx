import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SpinningComponent } from './Spinning.types';

/** Uses the browser's own animation, which doesn't slow down the app's code while something loads. */
export const Spinning: SpinningComponent = ({ isSpinning, msPerTurn, children }) => {
  const viewRef = useRef<View>(null);
  useEffect(() => {
    const element = viewRef.current;
    if (!isSpinning || !(element instanceof HTMLElement)) return undefined;
    const animation = element.animate(
      { transform: ['rotate(0deg)', 'rotate(360deg)'] },
      { duration: msPerTurn, iterations: Number.POSITIVE_INFINITY },
    );
    return () => animation.cancel();
  }, [isSpinning, msPerTurn]);
  return <View ref={viewRef}>{children}</View>;
};
