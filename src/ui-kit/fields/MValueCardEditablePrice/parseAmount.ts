/** Converts a typed amount to minor units, such as cents. An empty string is 0. Returns undefined if the string isn't a
 * plain amount, even for "1e5", which `Number` would accept. */
export const parseAmount = (text: string) =>
  /^(\d+(\.\d{1,2})?)?$/.test(text.trim()) ? Math.round(Number(text) * 100) : undefined;
