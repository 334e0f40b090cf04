export type QueryParams = Record<string, string | number | boolean | null | undefined>;

/** Writes a path whose inserted values cannot change where it leads: path`/customers/${id}`. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((address, text, index) => address + encodeURIComponent(values[index - 1] ?? '') + text);

/** Joins with exactly one "/" at the seam; a query in the path stays. */
export const joinAddress = (base: string, ...parts: string[]) =>
  parts.reduce(
    (address, part) => (address ? `${address.replace(/\/+$/, '')}/${part.replace(/^\/+/, '')}` : part),
    base,
  );

/** The window of time that a list is asked for; without one the list comes whole. */
export const periodQuery = (start?: string | number, end?: string | number): QueryParams => ({
  'period.start': start,
  'period.end': end,
});

export const addQuery = (address: string, params: QueryParams = {}) => {
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');
  if (!query) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
};
