import { decodeEntity } from './decodeEntity';

type ServerText = string | null | undefined;

const unseenParts = /<(script|style)\b[^>]*>[\s\S]*?<\/\1\s*>/gi;
const lineEnds = /<(?:\/(?:p|div|li|h\d|tr)|br\s*\/?)\s*>/gi;

/** One paragraph without tags, for previews on cards. */
export const getSimpleTextFormatWithRegex = (text: ServerText) =>
  (text ?? '')
    .replace(unseenParts, '')
    .replace(lineEnds, ' ')
    .replace(/<[^>]+>/g, '')
    .replace(/&(#?\w+);/g, decodeEntity)
    .replace(/\s+/g, ' ');

/** Dashes at the start of a line become ticked boxes. */
export const getSimplifiedTextFormatWithRegex = (text: ServerText) => (text ?? '').replace(/\n {0,2}-/g, '\n☑');

export const isHTMLTextFormatWithRegex = (text: ServerText) => /^<.*>$/s.test(text ?? '');
