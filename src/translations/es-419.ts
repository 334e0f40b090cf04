/*
 * Table for Latin American Spanish; its type rejects names that English lacks, apart from
 * `KeysBeyond`.
 */
import type { PartialTexts } from './tables';

export const es419: PartialTexts = {};
