import type { BackListener } from './hardwareBack.types';

/** Makes the browser's back button work like a phone's. `goBack` is called if neither a dialog nor another listener has
 * handled the press. Returns a function that removes the listeners. */
export type HandleBrowserBack = (goBack: BackListener) => () => void;
