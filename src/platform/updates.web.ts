import type { WithUpdates } from './updates.types';

/** A web page is up to date whenever it is loaded. */
export const withUpdates: WithUpdates = (Component) => Component;
