/** Gives the focus back to a button that was disabled while its press was being processed, so that people who use a
 * keyboard don't lose their place. */
export type EnableFocusRestoration = () => void;
