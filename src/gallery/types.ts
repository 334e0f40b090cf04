import type { ReactNode } from 'react';

/** One state of a component. `Preview` renders it, and can hold the state that a screen would hold. */
export type Sample = { title: string; Preview: () => ReactNode };
/** The samples for one feature or one folder of the UI kit, by component name. */
export type Samples = Record<string, Sample[]>;
