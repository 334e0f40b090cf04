/** Returns whether the user has chosen reduced motion in the system settings. Re-renders when that changes. */
export type UseReducedMotion = () => boolean;
