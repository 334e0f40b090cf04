import { type RefObject, useEffect, useRef } from 'react';
import type { Animated, LayoutChangeEvent, SectionList } from 'react-native';

/** Some browsers do it by themselves, but not at the top of a list. */
export const unanchored = { overflowAnchor: 'none' };

/** Notices may come late, above cards that a finger aims at already: the list then moves on by their height, so that the
 * cards stay where they are. For the `onLayout` of what holds the notices. */
export const useSteadyCards = (list: RefObject<SectionList | null>, scrolled: Animated.Value) => {
  const place = useRef(0);
  const noticesHeight = useRef<number>(null);
  useEffect(() => {
    const follower = scrolled.addListener(({ value }) => {
      place.current = value;
    });
    return () => scrolled.removeListener(follower);
  }, [scrolled]);

  return ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    const change = height - (noticesHeight.current ?? height);
    noticesHeight.current = height;
    if (change === 0) return;
    list.current?.getScrollResponder()?.scrollResponderScrollTo({ y: place.current + change, animated: false });
  };
};
