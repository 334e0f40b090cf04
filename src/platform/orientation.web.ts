/*
 * Changes nothing in browsers, but resolves so that callers can wait as on phones.
 */
import type { Orientation } from './orientation.types';

export const lockToPortrait: Orientation['lockToPortrait'] = async () => {};

export const allowAllOrientations: Orientation['allowAllOrientations'] = async () => {};
