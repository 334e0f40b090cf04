import type { GetHintProps } from './hintProps.types';

const elementIds = new Map<string, string>();
let hintCount = 0;

/** Adds a hidden element with the hint to the page, and returns its id for `aria-describedby`. React Native Web ignores
 * `accessibilityHint`. */
const addHintElement = (hint: string) => {
  const element = document.createElement('div');
  hintCount += 1;
  element.id = `hint-${hintCount}`;
  element.hidden = true;
  element.textContent = hint;
  document.body.append(element);
  elementIds.set(hint, element.id);
  return element.id;
};

/** Removes the hints that no element uses any more. Some contain a member's name, which must not stay after a
 * logout. */
const removeUnusedHints = () => {
  for (const [hint, id] of elementIds) {
    if (document.querySelector(`[aria-describedby="${id}"]`)) continue;
    document.getElementById(id)?.remove();
    elementIds.delete(hint);
  }
};

const CLEANUP_DELAY_MS = 1000;
let cleanupTimer: ReturnType<typeof setTimeout>;

export const getHintProps: GetHintProps = (hint) => {
  if (!hint) return {};
  // Cleans up only after the elements have rendered, because until then new hints seem to be unused.
  clearTimeout(cleanupTimer);
  cleanupTimer = setTimeout(removeUnusedHints, CLEANUP_DELAY_MS);
  return { 'aria-describedby': elementIds.get(hint) ?? addHintElement(hint) };
};
