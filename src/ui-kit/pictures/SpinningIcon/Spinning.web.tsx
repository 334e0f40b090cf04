import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { TurningComponent } from './Spinning.types';

/** The browser does it by itself: what the app is loading needs its thread. */
export const Turning: TurningComponent = ({ isTurning, roundMs, children }) => {
  const frame = useRef<View>(null);
  useEffect(() => {
    const element = frame.current;
    if (!isTurning || !(element instanceof HTMLElement)) return undefined;
    const turning = element.animate(
      { transform: ['rotate(0deg)', 'rotate(360deg)'] },
      { duration: roundMs, iterations: Number.POSITIVE_INFINITY },
    );
    return () => turning.cancel();
  }, [isTurning, roundMs]);
  return <View ref={frame}>{children}</View>;
};
