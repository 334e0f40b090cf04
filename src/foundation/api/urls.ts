export type QueryParams = Record<string, string | number | boolean | null | undefined>;

/** Builds a path such as path`/customers/${id}`. Encodes the inserted values, so that they can't change the path. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((encodedPath, text, index) => encodedPath + encodeURIComponent(values[index - 1] ?? '') + text);

/** Joins the parts with exactly one "/" between them. */
export const joinUrl = (base: string, ...parts: string[]) =>
  parts.reduce((url, part) => (url ? `${url.replace(/\/+$/, '')}/${part.replace(/^\/+/, '')}` : part), base);

/** The query that limits a list to a period. Without arguments, the server returns the whole list. */
export const periodQuery = (start?: string | number, end?: string | number): QueryParams => ({
  'period.start': start,
  'period.end': end,
});

export const addQuery = (url: string, params: QueryParams = {}) => {
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');
  if (!query) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`;
};
