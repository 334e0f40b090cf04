import type { EnableFocusRestoration } from './focusRestoration.types';

/** Does nothing on phones, where a disabled button keeps the focus. */
export const enableFocusRestoration: EnableFocusRestoration = () => undefined;
