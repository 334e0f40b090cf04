import { decodeEntity } from './decodeEntity';

type ServerText = string | null | undefined;

const invisibleElements = /<(script|style)\b[^>]*>[\s\S]*?<\/\1\s*>/gi;
const lineEndTags = /<(?:\/(?:p|div|li|h\d|tr)|br\s*\/?)\s*>/gi;

/** Converts HTML into one paragraph of plain text, for previews on cards. */
export const getSimpleTextFormatWithRegex = (text: ServerText) =>
  (text ?? '')
    .replace(invisibleElements, '')
    .replace(lineEndTags, ' ')
    .replace(/<[^>]+>/g, '')
    .replace(/&(#?\w+);/g, decodeEntity)
    .replace(/\s+/g, ' ');

/** Replaces the dashes at the start of lines with ticked boxes. The first line keeps its dash. */
export const getSimplifiedTextFormatWithRegex = (text: ServerText) => (text ?? '').replace(/\n {0,2}-/g, '\n☑');

/** Whether the text begins and ends with a tag. */
export const isHTMLTextFormatWithRegex = (text: ServerText) => /^<.*>$/s.test(text ?? '');
