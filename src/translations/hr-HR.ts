/*
 * Table for Croatian; coverage.ts expects two accessibility texts here that English lacks.
 */
import type { PartialTexts } from './tables';

export const hrHR: PartialTexts = {};
