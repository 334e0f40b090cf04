import type { DescribeElement } from './description.types';

const ids = new Map<string, string>();

/** The web toolkit drops hints, so each text stands once, unseen, in the page, where elements can refer to it. */
const keepText = (hint: string) => {
  const text = document.createElement('div');
  text.id = `hint-${ids.size}`;
  text.hidden = true;
  text.textContent = hint;
  document.body.append(text);
  ids.set(hint, text.id);
  return text.id;
};

export const describeElement: DescribeElement = (hint) =>
  hint ? { 'aria-describedby': ids.get(hint) ?? keepText(hint) } : {};
