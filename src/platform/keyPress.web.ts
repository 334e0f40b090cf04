import type { EnableKeyboardPresses } from './keyPress.types';

/** The controls for which React Native Web doesn't support both Enter and the space bar. Its buttons support both. */
const CONTROLS = ['checkbox', 'link', 'menuitem', 'radio', 'tab'].map((role) => `[role=${role}]`).join();

const pressFocusedControl = (event: KeyboardEvent) => {
  const { key, target } = event;
  const isPress = (key === 'Enter' || key === ' ') && target instanceof HTMLElement && target.matches(CONTROLS);
  if (!isPress) return;
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) target.click();
};

export const enableKeyboardPresses: EnableKeyboardPresses = () =>
  document.addEventListener('keydown', pressFocusedControl, true);
