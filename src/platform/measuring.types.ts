/** Lets all that waits for its place on the screen hear of it in one go. */
export type MeasureTogether = () => void;
