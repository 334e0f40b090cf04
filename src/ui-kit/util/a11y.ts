import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusForScreenReader } from '@/platform/announce';
import { describeElement } from '@/platform/hintProps';

export { announce as a11yAnnounceMessage } from '@/platform/announce';

const PREFIX = 'test:id/';

export const getTestID = (name: string | null | undefined) => {
  const id = (name ?? '').replace(/\s+/g, '_');
  return id.startsWith(PREFIX) ? id : `${PREFIX}${id}`;
};

/** The label is what stands on an element; without one, the texts in it are read. What else there is to say of it is its
 * hint. */
type Described = { label?: string; hint?: string };
type Pressable = Described & { disabled?: boolean };

const labelled = ({ label, hint: text }: Described) => {
  const hint = text === label ? undefined : text; // or it would be heard twice
  return { accessibilityLabel: label, accessibilityHint: hint, ...describeElement(hint) };
};

const pressable = (accessibilityRole: 'button' | 'link', { disabled, ...described }: Pressable) => ({
  accessible: true,
  ...labelled(described),
  accessibilityRole,
  accessibilityState: { disabled },
});

export const a11yButton = (props: Pressable) => pressable('button', props);
export const a11yLinkButton = (props: Pressable) => pressable('link', props);

/** What is typed into a field is read after its label by itself; `text` is for one that shows it in another way. */
export const a11yTextInput = ({ text, ...described }: Described & { text?: string }) => ({
  accessible: true,
  ...labelled(described),
  ...(text ? { accessibilityValue: { text } } : {}),
});

export const a11yLabel = (label: string) => labelled({ label });
export const a11yLabelAndHint = (described: Described) => labelled(described);
export const a11yHeader = ({ accessible = true, ...described }: Described & { accessible?: boolean }) => ({
  accessible,
  ...labelled(described),
  accessibilityRole: 'header' as const,
});

/** Texts that are read in one go. */
export const a11yText = (described: Described) => ({ accessible: true, ...labelled(described) });
export const a11yAccessible = (accessible = true) => ({ accessible });
/** Things that belong together, and are read and pressed one by one. */
export const a11yGroup = (described: Described) => ({ role: 'group' as const, ...labelled(described) });
export const a11yInaccessible = () => ({ accessible: false });
export const a11yInaccessibleWithChildren = () => ({
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants' as const,
  'aria-hidden': true,
});

/** For what something else covers: it stays drawn, but is neither heard nor, in a browser, reached by the Tab key. */
export const a11yCovered = (isCovered: boolean) => ({
  collapsable: false, // or a phone would take what is in it out of its place, and put it back
  accessibilityElementsHidden: isCovered,
  importantForAccessibility: isCovered ? ('no-hide-descendants' as const) : ('auto' as const),
  inert: isCovered,
});

const FOCUS_DELAY_MS = 300;

/** For the element that a screen reader should read first when a screen opens. */
export const useA11yFocusOnMount = () => {
  const element = useRef<View>(null);
  useEffect(() => {
    if (!element.current) return undefined;
    const timer = setTimeout(() => focusForScreenReader(element), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return element;
};
