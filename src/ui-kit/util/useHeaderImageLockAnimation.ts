import { useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { HEADER_IMG_HEIGHT_PERCENT, HEADER_MAX_HEIGHT } from '@/foundation/config/constants';
import { hasNativeDriver } from '@/platform/nativeDriver';
import { getImageHeight } from './imageSize';

const INITIAL_HEADER_HEIGHT = 120;
const SPACE_UNDER_HEADER = 10;

/** How far the header image moves up before it stays in place. */
export const getMaxImageOffset = (imageHeight: number, headerHeight: number) =>
  Math.max(imageHeight - headerHeight - SPACE_UNDER_HEADER, 0);

/** Lets the header image scroll up with the page until only the part behind the header is left, which then stays in
 * place. The caller must pass the measured height of the header to `setHeaderHeight`. */
export const useHeaderImageLockAnimation = (
  imageHeight = getImageHeight(HEADER_IMG_HEIGHT_PERCENT, HEADER_MAX_HEIGHT),
) => {
  const [headerHeight, setHeaderHeight] = useState(INITIAL_HEADER_HEIGHT);
  const [scrollOffset] = useState(() => new Animated.Value(0));
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], { useNativeDriver: hasNativeDriver }),
    [scrollOffset],
  );
  const imageOffset = useMemo(() => {
    const maxOffset = getMaxImageOffset(imageHeight, headerHeight);
    return scrollOffset.interpolate({ inputRange: [0, maxOffset], outputRange: [0, -maxOffset], extrapolate: 'clamp' });
  }, [scrollOffset, imageHeight, headerHeight]);
  return [imageOffset, setHeaderHeight, onScroll, imageHeight, scrollOffset] as const;
};
