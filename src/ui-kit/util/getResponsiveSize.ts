/*
 * Picks one of three values by device, asking about the tablet before comparing the width.
 */
import { isTablet } from '@/platform/deviceInfo';
import { getScreenWidth } from './screen';

/**
 * Inclusive: a width of exactly 320 gets the small value.
 */
const SMALL_PHONE_WIDTH = 320;

export const getResponsiveSize = <Small, Normal, Tablet>(small: Small, normal: Normal, tablet: Tablet) => {
  if (isTablet()) return tablet;
  return getScreenWidth() <= SMALL_PHONE_WIDTH ? small : normal;
};
