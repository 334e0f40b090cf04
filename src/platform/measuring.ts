import type { EnableBatchedMeasuring } from './measuring.types';

/** Does nothing on phones, where React Native measures elements natively. */
export const enableBatchedMeasuring: EnableBatchedMeasuring = () => {};
