/** Listeners are asked latest first, until one answers true: it has used the key. */
export type BackListener = () => boolean;

export type OnHardwareBack = (listener: BackListener) => () => void;
