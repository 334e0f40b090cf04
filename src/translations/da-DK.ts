/*
 * Table for Danish; gaps other than `_one` forms must be listed in coverage.ts.
 */
import type { PartialTexts } from './tables';

export const daDK: PartialTexts = {};
