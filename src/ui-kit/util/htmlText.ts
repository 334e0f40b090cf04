type ServerText = string | null | undefined;

/** One paragraph without tags, for previews on cards. */
export const getSimpleTextFormatWithRegex = (text: ServerText) =>
  (text ?? '').replace(/<[^>]+>/g, '').replace(/\s+/g, ' ');

/** Dashes at the start of a line become ticked boxes. */
export const getSimplifiedTextFormatWithRegex = (text: ServerText) => (text ?? '').replace(/\n {0,2}-/g, '\n☑');

export const isHTMLTextFormatWithRegex = (text: ServerText) => /^<.*>$/s.test(text ?? '');
