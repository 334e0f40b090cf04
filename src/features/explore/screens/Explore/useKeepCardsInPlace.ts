import { type RefObject, useEffect, useRef } from 'react';
import type { Animated, LayoutChangeEvent, SectionList } from 'react-native';

/** Turns off scroll anchoring, with which browsers themselves keep content in place. It doesn't work at the top of a
 * list. Elsewhere the list would move twice, because `useKeepCardsInPlace` moves it, too. */
export const noScrollAnchoring = { overflowAnchor: 'none' };

/** Keeps the cards of a list in place when the notices above them change their height, because the member may be about
 * to press a card. Returns a callback for the `onLayout` of the notices, which scrolls the list by the difference. */
export const useKeepCardsInPlace = (listRef: RefObject<SectionList | null>, scrollOffset: Animated.Value) => {
  const currentOffset = useRef(0);
  const previousHeight = useRef<number>(null);
  useEffect(() => {
    const listenerId = scrollOffset.addListener(({ value }) => {
      currentOffset.current = value;
    });
    return () => scrollOffset.removeListener(listenerId);
  }, [scrollOffset]);

  return ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    const heightChange = height - (previousHeight.current ?? height);
    previousHeight.current = height;
    if (heightChange === 0) return;
    listRef.current
      ?.getScrollResponder()
      ?.scrollResponderScrollTo({ y: currentOffset.current + heightChange, animated: false });
  };
};
