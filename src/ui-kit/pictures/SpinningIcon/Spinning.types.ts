import type { ComponentType, ReactNode } from 'react';

/** Turns what it holds endlessly, while it is told to. */
export type TurningComponent = ComponentType<{ isTurning: boolean; roundMs: number; children: ReactNode }>;
