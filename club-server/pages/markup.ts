/** Finished HTML. `markup` inserts it without escaping it, so never wrap text from outside in it. */
export class Markup {
  constructor(readonly text: string) {}
}

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

const toHtml = (value: string | Markup | Markup[]): string => {
  if (value instanceof Markup) return value.text;
  return Array.isArray(value)
    ? value.map(toHtml).join('')
    : value.replace(/[&<>"']/g, (letter) => entities[letter] ?? '');
};

/** Creates HTML from a template. Inserted texts are escaped, but not inserted markup. */
export const markup = (template: TemplateStringsArray, ...values: (string | Markup | Markup[])[]) =>
  new Markup(String.raw({ raw: template }, ...values.map(toHtml)));
