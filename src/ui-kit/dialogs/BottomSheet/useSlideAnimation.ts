import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver';

const SLIDE_MS = 400;

/** Moves from 0 (away) to 1 (in place) and back. What leaves stays drawn until it is out of sight. */
export const useSlide = (isVisible: boolean, onHidden?: () => void) => {
  const [position] = useState(() => new Animated.Value(0));
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);
  const latestOnHidden = useRef(onHidden);
  latestOnHidden.current = onHidden;
  useEffect(() => {
    if (!isDrawn) return undefined;
    const slide = Animated.timing(position, {
      toValue: isVisible ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: hasNativeDriver,
    });
    slide.start(({ finished }) => {
      if (!finished || isVisible) return;
      setIsDrawn(false);
      latestOnHidden.current?.();
    });
    return () => slide.stop();
  }, [isVisible, isDrawn, position]);
  return { position, isDrawn };
};
