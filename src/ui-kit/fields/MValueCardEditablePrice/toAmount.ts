/** What was typed, in whole minor units; nothing when it is no amount. An empty field is 0. */
export const toAmount = (text: string) => {
  const amount = Math.round(Number(text) * 100);
  return amount >= 0 ? amount : undefined;
};
