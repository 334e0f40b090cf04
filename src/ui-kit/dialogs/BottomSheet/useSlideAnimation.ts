import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver';

const SLIDE_MS = 400;

/** Animates `position` from 0 (hidden) to 1 (in place) and back. `isRendered` stays true until the closing animation
 * has finished, and then `onHidden` is called. */
export const useSlideAnimation = (isVisible: boolean, onHidden?: () => void) => {
  const [position] = useState(() => new Animated.Value(0));
  const [isRendered, setIsRendered] = useState(isVisible);
  if (isVisible && !isRendered) setIsRendered(true);
  // A ref, so that a new `onHidden` doesn't restart the animation.
  const latestOnHidden = useRef(onHidden);
  latestOnHidden.current = onHidden;
  useEffect(() => {
    if (!isRendered) return undefined;
    const animation = Animated.timing(position, {
      toValue: isVisible ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: hasNativeDriver,
    });
    animation.start(({ finished }) => {
      if (!finished || isVisible) return; // interrupted, or the sheet has just opened
      setIsRendered(false);
      latestOnHidden.current?.();
    });
    return () => animation.stop();
  }, [isVisible, isRendered, position]);
  return { position, isRendered };
};
