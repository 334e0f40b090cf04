import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusForScreenReader } from '@/platform/announce';
import { describeElement } from '@/platform/description';
import { pressLinkByEnter } from './pressKey';

export { announce as a11yAnnounceMessage } from '@/platform/announce';

const PREFIX = 'test:id/';

export const getTestID = (name: string | null | undefined) => {
  const id = (name ?? '').replace(/\s+/g, '_');
  return id.startsWith(PREFIX) ? id : `${PREFIX}${id}`;
};

type Described = { label?: string; hint?: string };
type Pressable = Described & { disabled?: boolean };

const labelled = ({ label, hint }: Described) => ({
  accessibilityLabel: label,
  accessibilityHint: hint ?? '',
  ...describeElement(hint),
});

const pressable = (accessibilityRole: 'button' | 'link', { disabled, ...described }: Pressable) => ({
  accessible: true,
  ...labelled(described),
  accessibilityRole,
  accessibilityState: { disabled },
});

export const a11yButton = (props: Pressable) => pressable('button', props);
export const a11yLinkButton = (props: Pressable) => ({ ...pressable('link', props), ...pressLinkByEnter });

export const a11yTextInput = ({ text, ...described }: Described & { text?: string }) => ({
  accessible: true,
  ...labelled(described),
  ...(text ? { accessibilityValue: { text } } : {}),
});

export const a11yLabel = (label: string) => labelled({ label });
export const a11yLabelAndHint = ({ label, hint }: Described) => labelled({ label, hint });
export const a11yHeader = ({ accessible = true, ...described }: Described & { accessible?: boolean }) => ({
  accessible,
  ...labelled(described),
  accessibilityRole: 'header' as const,
});

export const a11yAccessible = (accessible = true) => ({ accessible });
export const a11yInaccessible = () => ({ accessible: false });
export const a11yInaccessibleWithChildren = () => ({
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants' as const,
  'aria-hidden': true,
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
