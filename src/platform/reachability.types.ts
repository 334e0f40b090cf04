/** Reports whether the phone is online, first the current status and then every change. Null means that it isn't known
 * yet. */
export type WatchReachability = (report: (isOnline: boolean | null) => void) => () => void;
