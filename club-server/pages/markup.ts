/** Text that is HTML already. */
export class Markup {
  constructor(readonly text: string) {}
}

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

const print = (value: string | Markup | Markup[]): string => {
  if (value instanceof Markup) return value.text;
  return Array.isArray(value)
    ? value.map(print).join('')
    : value.replace(/[&<>"']/g, (letter) => entities[letter] ?? '');
};

/** Escapes whatever is put into the template, unless it is markup itself. */
export const markup = (template: TemplateStringsArray, ...values: (string | Markup | Markup[])[]) =>
  new Markup(String.raw({ raw: template }, ...values.map(print)));
