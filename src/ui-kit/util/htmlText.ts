type ServerText = string | null | undefined;

const unseenParts = /<(script|style)\b[^>]*>[\s\S]*?<\/\1\s*>/gi;
const lineEnds = /<(?:\/(?:p|div|li|h\d|tr)|br\s*\/?)\s*>/gi;
const signs = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: ' ', ndash: '–', mdash: '—', iexcl: '¡', iquest: '¿' };
const letters = { AElig: 'Æ', aelig: 'æ', Oslash: 'Ø', oslash: 'ø', szlig: 'ß', Dstrok: 'Đ', dstrok: 'đ' };
const entities = new Map(Object.entries({ ...signs, ...letters }));
/** They follow their letter, and become one with it. */
const accents = new Map([
  ['acute', '\u0301'],
  ['caron', '\u030c'],
  ['ring', '\u030a'],
  ['tilde', '\u0303'],
  ['uml', '\u0308'],
]);

const decode = (entity: string, name: string) => {
  if (/^#\d{2,4}$/.test(name)) return String.fromCharCode(Number(name.slice(1)));
  const accent = accents.get(name.slice(1));
  return entities.get(name) ?? (accent ? `${name[0]}${accent}`.normalize() : entity);
};

/** One paragraph without tags, for previews on cards. */
export const getSimpleTextFormatWithRegex = (text: ServerText) =>
  (text ?? '')
    .replace(unseenParts, '')
    .replace(lineEnds, ' ')
    .replace(/<[^>]+>/g, '')
    .replace(/&(#?\w+);/g, decode)
    .replace(/\s+/g, ' ');

/** Dashes at the start of a line become ticked boxes. */
export const getSimplifiedTextFormatWithRegex = (text: ServerText) => (text ?? '').replace(/\n {0,2}-/g, '\n☑');

export const isHTMLTextFormatWithRegex = (text: ServerText) => /^<.*>$/s.test(text ?? '');
