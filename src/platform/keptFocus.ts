import type { KeepFocus } from './keptFocus.types';

/** Phones leave it where it is. */
export const keepFocus: KeepFocus = () => undefined;
