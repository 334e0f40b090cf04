import type { MeasureTogether } from './measuring.types';

/** Phones do. */
export const measureTogether: MeasureTogether = () => {};
