import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver';

/** A value that runs from start to end once its owner is drawn, and on to every new end. */
export const useFadeAnimation = (duration: number, start: number, end: number, delay = 0, onEnd?: () => void) => {
  const [value] = useState(() => new Animated.Value(start));
  const latestOnEnd = useRef(onEnd);
  latestOnEnd.current = onEnd;
  useEffect(() => {
    const run = Animated.timing(value, { toValue: end, duration, delay, useNativeDriver: hasNativeDriver });
    run.start(({ finished }) => {
      if (finished) latestOnEnd.current?.();
    });
    return () => run.stop();
  }, [value, end, duration, delay]);
  return value;
};
