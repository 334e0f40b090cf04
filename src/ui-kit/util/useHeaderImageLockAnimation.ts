import { useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { HEADER_IMG_HEIGHT_PERCENT, HEADER_MAX_HEIGHT } from '@/foundation/config/constants';
import { hasNativeDriver } from '@/platform/nativeDriver';
import { getImageHeight } from './imageSize';

const FIRST_HEADER_HEIGHT = 120;
const SPACE_UNDER_HEADER = 10;

export const getLockDistance = (imageHeight: number, headerHeight: number) =>
  Math.max(imageHeight - headerHeight - SPACE_UNDER_HEADER, 0);

/** The header image scrolls away with the page until only the header is left of it, and stays there. */
export const useHeaderImageLockAnimation = (
  imageHeight = getImageHeight(HEADER_IMG_HEIGHT_PERCENT, HEADER_MAX_HEIGHT),
) => {
  const [headerHeight, setHeaderHeight] = useState(FIRST_HEADER_HEIGHT);
  const [scrolled] = useState(() => new Animated.Value(0));
  const onScroll = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: hasNativeDriver }),
    [scrolled],
  );
  const imageOffset = useMemo(() => {
    const distance = getLockDistance(imageHeight, headerHeight);
    return scrolled.interpolate({ inputRange: [0, distance], outputRange: [0, -distance], extrapolate: 'clamp' });
  }, [scrolled, imageHeight, headerHeight]);
  return [imageOffset, setHeaderHeight, onScroll, imageHeight, scrolled] as const;
};
