/** What was typed, in whole minor units; nothing when it is no plain amount: "1e5" would be one of 100 000. An empty field
 * is 0. */
export const toAmount = (text: string) =>
  /^(\d+(\.\d{1,2})?)?$/.test(text.trim()) ? Math.round(Number(text) * 100) : undefined;
