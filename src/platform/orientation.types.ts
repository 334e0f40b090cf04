/**
 * Lets callers switch between portrait and free rotation, and wait for the result.
 */
export type Orientation = {
  lockToPortrait: () => Promise<void>;
  allowAllOrientations: () => Promise<void>;
};
