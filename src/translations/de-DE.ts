/*
 * Table for German; coverage.ts lists the names it contains, not its gaps.
 */
import type { PartialTexts } from './tables';

export const deDE: PartialTexts = {};
