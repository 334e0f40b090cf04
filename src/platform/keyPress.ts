import type { EnableKeyboardPresses } from './keyPress.types';

/** Does nothing on phones, where all controls support keyboards. */
export const enableKeyboardPresses: EnableKeyboardPresses = () => undefined;
