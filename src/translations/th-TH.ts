/*
 * Table for Thai; gaps appear in English and must match its entry in coverage.ts.
 */
import type { PartialTexts } from './tables';

export const thTH: PartialTexts = {};
