/*
 * Table for Norwegian Bokmål; a text added here must leave `missingKeys` in coverage.ts.
 */
import type { PartialTexts } from './tables';

export const nbNO: PartialTexts = {};
