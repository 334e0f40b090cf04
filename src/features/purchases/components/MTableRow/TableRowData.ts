import type { ReactNode } from 'react';

/** A row of a table. `data` has one entry for each cell: a string, a number or an element. */
export type TableRowData = { id: number; data: ReactNode[] };
