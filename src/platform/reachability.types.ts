/** Reports at once and on every change; null while the device does not know yet. */
export type WatchReachability = (report: (isOnline: boolean | null) => void) => () => void;
