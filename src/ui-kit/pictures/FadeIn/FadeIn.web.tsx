import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { FadeInComponent } from './FadeIn.types';

/** The browser does it by itself; the toolkit would draw the view anew for every step, and pages hold many pictures. */
export const FadeIn: FadeInComponent = ({ duration, ...view }) => {
  const frame = useRef<View>(null);
  useLayoutEffect(() => {
    const element = frame.current;
    if (element instanceof HTMLElement) element.animate({ opacity: [0, 1] }, duration);
  }, [duration]);
  return <View {...view} ref={frame} />;
};
