import type { ComponentType } from 'react';

/** Wraps the root component, so that the app downloads updates of its JavaScript code. They take effect at the next
 * start. */
export type WithUpdates = <Props extends object>(Component: ComponentType<Props>) => ComponentType<Props>;
