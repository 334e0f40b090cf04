/*
 * Declares the prop contract that the web `Spinning` implements and `SpinningIcon` fills in.
 */
import type { ComponentType, ReactNode } from 'react';

export type SpinningComponent = ComponentType<{ isSpinning: boolean; msPerTurn: number; children: ReactNode }>;
