import type { KeepFocus } from './focusRestoration.types';

/** Phones leave it where it is. */
export const keepFocus: KeepFocus = () => undefined;
