import type { ReactNode } from 'react';

/** A cell that is neither text nor number is drawn as it is. */
export type TableRowData = { id: number; data: ReactNode[] };
