import type { ComponentType } from 'react';

/** Wraps the root component: a newer script is fetched meanwhile and runs from the next start. */
export type WithUpdates = <Props extends object>(Component: ComponentType<Props>) => ComponentType<Props>;
