/** Makes `measure` report all elements together, so that the app renders only once with the results. */
export type EnableBatchedMeasuring = () => void;
