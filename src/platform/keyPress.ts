import type { PressByKeys } from './keyPress.types';

/** A phone's own controls answer to its keyboard. */
export const pressByKeys: PressByKeys = () => undefined;
