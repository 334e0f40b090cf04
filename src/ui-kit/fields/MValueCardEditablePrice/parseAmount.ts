/** Converts a typed amount to minor units, such as cents. An empty text is 0. Returns undefined if the text isn't a
 * plain amount, because `Number` would accept "1e5" as 100 000, for example. */
export const parseAmount = (text: string) =>
  /^(\d+(\.\d{1,2})?)?$/.test(text.trim()) ? Math.round(Number(text) * 100) : undefined;
