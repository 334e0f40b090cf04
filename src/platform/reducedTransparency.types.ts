/** Reports whether the user has chosen reduced transparency in the system settings, first the current setting and then
 * every change. */
export type WatchReducedTransparency = (report: (isReduced: boolean) => void) => () => void;
