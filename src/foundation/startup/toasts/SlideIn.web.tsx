import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { SLIDE_DISTANCE, SLIDE_MS, type SlideInComponent } from './SlideIn.types';

/** The browser moves it by itself. */
export const SlideIn: SlideInComponent = (view) => {
  const frame = useRef<View>(null);
  useLayoutEffect(() => {
    const element = frame.current;
    if (!(element instanceof HTMLElement)) return;
    element.animate({ opacity: [0, 1], transform: [`translateY(${SLIDE_DISTANCE}px)`, 'none'] }, SLIDE_MS);
  }, []);
  return <View {...view} ref={frame} />;
};
