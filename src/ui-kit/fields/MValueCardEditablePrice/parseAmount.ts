/** Converts a typed amount to minor units, such as cents. An empty text is 0. Returns undefined if the text isn't a
 * plain amount, even for "1e5", which `Number` would accept. */
export const parseAmount = (text: string) =>
  /^(\d+(\.\d{1,2})?)?$/.test(text.trim()) ? Math.round(Number(text) * 100) : undefined;
