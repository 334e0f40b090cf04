import type { WithUpdates } from './updates.types';

/** Adds nothing in browsers, which load the latest version anyway. */
export const withUpdates: WithUpdates = (Component) => Component;
