/*
 * Table for Swedish; coverage.ts allows no gaps here except singular `_one` forms.
 */
import type { PartialTexts } from './tables';

export const svSE: PartialTexts = {};
