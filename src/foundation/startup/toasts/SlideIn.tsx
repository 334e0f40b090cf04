/*
 * Fades a view in while it slides up, both driven by one value that runs from 0 to 1 after
 * mounting.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/platform/reducedMotion';
import { SLIDE_DISTANCE, SLIDE_MS, type SlideInComponent } from './SlideIn.types';

export const SlideIn: SlideInComponent = ({ style, ...view }) => {
  const [position] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(position, { toValue: 1, duration: SLIDE_MS, useNativeDriver: true }).start();
  }, [position]);
  const distance = useReducedMotion() ? 0 : SLIDE_DISTANCE;
  // At a position of 0.25, the view is still 120 below its place (160 × 0.75).
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  return <Animated.View {...view} style={[style, { opacity: position, transform: [{ translateY }] }]} />;
};
