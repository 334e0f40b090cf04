/**
 * Resolves after at least the given time; it can't be cancelled.
 */
export const waitForMS = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
