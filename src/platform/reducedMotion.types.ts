/** Whether the system's setting asks for less movement; follows it. */
export type UseReducedMotion = () => boolean;
