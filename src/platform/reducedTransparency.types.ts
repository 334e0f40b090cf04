/** Whether the system's setting asks for plain fills in place of see-through ones, now and on every change. */
export type WatchReducedTransparency = (report: (isReduced: boolean) => void) => () => void;
