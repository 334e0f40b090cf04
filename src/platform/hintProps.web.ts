import type { DescribeElement } from './hintProps.types';

const ids = new Map<string, string>();
let count = 0;

/** The web toolkit drops hints, so each text stands once, unseen, in the page, where elements can refer to it. */
const keepText = (hint: string) => {
  const text = document.createElement('div');
  count += 1;
  text.id = `hint-${count}`;
  text.hidden = true;
  text.textContent = hint;
  document.body.append(text);
  ids.set(hint, text.id);
  return text.id;
};

/** Some hints name a member, who may have logged out since. */
const dropUnusedTexts = () => {
  for (const [hint, id] of ids) {
    if (document.querySelector(`[aria-describedby="${id}"]`)) continue;
    document.getElementById(id)?.remove();
    ids.delete(hint);
  }
};

const QUIET_MS = 1000;
let clearing: ReturnType<typeof setTimeout>;

export const describeElement: DescribeElement = (hint) => {
  if (!hint) return {};
  // Not before the page is drawn: until then nothing refers to the texts of new elements.
  clearTimeout(clearing);
  clearing = setTimeout(dropUnusedTexts, QUIET_MS);
  return { 'aria-describedby': ids.get(hint) ?? keepText(hint) };
};
