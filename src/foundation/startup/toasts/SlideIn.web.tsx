/*
 * Gives the browser the same entrance through the Web Animations API, with only the fade if
 * reduced motion is on.
 */
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from '@/platform/reducedMotion';
import { SLIDE_DISTANCE, SLIDE_MS, type SlideInComponent } from './SlideIn.types';

export const SlideIn: SlideInComponent = (view) => {
  const frame = useRef<View>(null);
  const distance = useReducedMotion() ? 0 : SLIDE_DISTANCE;
  // A layout effect starts the animation before the first paint, so the view doesn't flash in its
  // final place.
  useLayoutEffect(() => {
    const element = frame.current;
    if (!(element instanceof HTMLElement)) return;
    element.animate({ opacity: [0, 1], transform: [`translateY(${distance}px)`, 'none'] }, SLIDE_MS);
  }, [distance]);
  return <View {...view} ref={frame} />;
};
