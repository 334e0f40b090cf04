import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusForScreenReader } from '@/platform/announce';
import { getHintProps } from '@/platform/hintProps';

export { announce as a11yAnnounceMessage } from '@/platform/announce';

const TEST_ID_PREFIX = 'test:id/';

/** Creates a test id from a name. A name that is already a test id doesn't get a second prefix. */
export const getTestID = (name: string | null | undefined) => {
  const id = (name ?? '').replace(/\s+/g, '_');
  return id.startsWith(TEST_ID_PREFIX) ? id : `${TEST_ID_PREFIX}${id}`;
};

/** What a screen reader says for an element: first `label` (or, without one, the texts inside the element), then
 * `hint`. */
type SpokenTexts = { label?: string; hint?: string };
type PressableOptions = SpokenTexts & { disabled?: boolean };

const getTextProps = ({ label, hint: givenHint }: SpokenTexts) => {
  const hint = givenHint === label ? undefined : givenHint; // otherwise it would be read twice
  return { accessibilityLabel: label, accessibilityHint: hint, ...getHintProps(hint) };
};

const getPressableProps = (accessibilityRole: 'button' | 'link', { disabled, ...spokenTexts }: PressableOptions) => ({
  accessible: true,
  ...getTextProps(spokenTexts),
  accessibilityRole,
  accessibilityState: { disabled },
});

export const a11yButton = (props: PressableOptions) => getPressableProps('button', props);
export const a11yLinkButton = (props: PressableOptions) => getPressableProps('link', props);

/** Screen readers read a field's value automatically. `text` is only for a field that shows its value elsewhere. */
export const a11yTextInput = ({ text, ...spokenTexts }: SpokenTexts & { text?: string }) => ({
  accessible: true,
  ...getTextProps(spokenTexts),
  ...(text ? { accessibilityValue: { text } } : {}),
});

export const a11yLabel = (label: string) => getTextProps({ label });
export const a11yLabelAndHint = (spokenTexts: SpokenTexts) => getTextProps(spokenTexts);
export const a11yHeader = ({ accessible = true, ...spokenTexts }: SpokenTexts & { accessible?: boolean }) => ({
  accessible,
  ...getTextProps(spokenTexts),
  accessibilityRole: 'header' as const,
});

/** Makes a screen reader read all texts inside the element in one go. */
export const a11yText = (spokenTexts: SpokenTexts) => ({ accessible: true, ...getTextProps(spokenTexts) });
export const a11yAccessible = (accessible = true) => ({ accessible });
/** Groups elements that belong together, but are read and pressed separately. */
export const a11yGroup = (spokenTexts: SpokenTexts) => ({ role: 'group' as const, ...getTextProps(spokenTexts) });
export const a11yInaccessible = () => ({ accessible: false });
export const a11yInaccessibleWithChildren = () => ({
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants' as const,
  'aria-hidden': true,
});

/** While `isCovered` is true, hides an element from screen readers and, in a browser, from the Tab key. The element
 * stays rendered. */
export const a11yHiddenWhile = (isCovered: boolean) => ({
  collapsable: false, // otherwise Android would remove and re-add the children whenever `isCovered` changes
  accessibilityElementsHidden: isCovered,
  importantForAccessibility: isCovered ? ('no-hide-descendants' as const) : ('auto' as const),
  inert: isCovered,
});

const FOCUS_DELAY_MS = 300;

/** Returns a ref for the element that a screen reader should read first when a screen opens. */
export const useA11yFocusOnMount = () => {
  const element = useRef<View>(null);
  useEffect(() => {
    if (!element.current) return undefined;
    const timer = setTimeout(() => focusForScreenReader(element), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return element;
};
