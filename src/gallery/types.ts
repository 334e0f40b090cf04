import type { ReactNode } from 'react';

/** One state of a piece. A component, so that it may hold what its owner would hold. */
export type Sample = { title: string; Draw: () => ReactNode };
/** The pieces of a file by name, each in its states. */
export type Samples = Record<string, Sample[]>;
