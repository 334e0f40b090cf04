import type { ReactNode } from 'react';

/** One state of a component. `Preview` renders it, and can hold the state that a screen would hold. */
export type Sample = { title: string; Preview: () => ReactNode };
/** The samples of a folder, by the name of the component. */
export type Samples = Record<string, Sample[]>;
