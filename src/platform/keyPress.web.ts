import type { EnableKeyboardPresses } from './keyPress.types';

/** The controls that React Native Web presses with only one of the keys Enter and space, or with neither. Its buttons
 * work with both. */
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
