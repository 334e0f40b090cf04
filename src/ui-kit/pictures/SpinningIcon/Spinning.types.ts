import type { ComponentType, ReactNode } from 'react';

/** Spins its children for as long as `isSpinning` is true. */
export type SpinningComponent = ComponentType<{ isSpinning: boolean; msPerTurn: number; children: ReactNode }>;
