/** Called when the phone's back button is pressed, the latest listener first. Returns true if it has handled the press.
 * Otherwise, the next listener is called. */
export type BackListener = () => boolean;

export type OnHardwareBack = (listener: BackListener) => () => void;
