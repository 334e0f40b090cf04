import { isTablet } from '@/platform/deviceInfo';
import { getScreenWidth } from './screen';

const SMALL_PHONE_WIDTH = 320;

/** Returns the value for the device: a small phone, any other phone, or a tablet. */
export const getResponsiveSize = <Small, Normal, Tablet>(small: Small, normal: Normal, tablet: Tablet) => {
  if (isTablet()) return tablet;
  return getScreenWidth() <= SMALL_PHONE_WIDTH ? small : normal;
};
