/*
 * Compares a width with a named limit. Exactly 375 isn't larger than `md`.
 */
import { getScreenWidth } from './screen';

export const breakpointMaxWidths = { sm: 360, md: 375 };

export const isLargerThanBreakpoint = (name: keyof typeof breakpointMaxWidths, width = getScreenWidth()) =>
  width > breakpointMaxWidths[name];
