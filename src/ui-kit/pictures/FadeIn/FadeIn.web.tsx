import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { FadeInComponent } from './FadeIn.types';

/** Uses the browser's own animation. React Native's would re-render the view for every frame, which is too slow for
 * pages with many images. */
export const FadeIn: FadeInComponent = ({ duration, ...viewProps }) => {
  const viewRef = useRef<View>(null);
  useLayoutEffect(() => {
    const element = viewRef.current;
    if (element instanceof HTMLElement) element.animate({ opacity: [0, 1] }, duration);
  }, [duration]);
  return <View {...viewProps} ref={viewRef} />;
};
