import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver';

/** Returns an animated value that runs from `start` to `end` after the first render. Whenever `end` changes, the value
 * runs on to the new `end`. */
export const useFadeAnimation = (duration: number, start: number, end: number, delay = 0, onEnd?: () => void) => {
  const [value] = useState(() => new Animated.Value(start));
  const latestOnEnd = useRef(onEnd);
  latestOnEnd.current = onEnd;
  useEffect(() => {
    const animation = Animated.timing(value, { toValue: end, duration, delay, useNativeDriver: hasNativeDriver });
    animation.start(({ finished }) => {
      if (finished) latestOnEnd.current?.();
    });
    return () => animation.stop();
  }, [value, end, duration, delay]);
  return value;
};
