import type { PressByKeys } from './keyPress.types';

/** The web toolkit presses buttons by Enter and by the space bar, but these by one of the two or by none. */
const NEGLECTED = ['checkbox', 'link', 'menuitem', 'radio', 'tab'].map((role) => `[role=${role}]`).join();

const press = (event: KeyboardEvent) => {
  const { key, target } = event;
  const isMeant = (key === 'Enter' || key === ' ') && target instanceof HTMLElement && target.matches(NEGLECTED);
  if (!isMeant) return;
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) target.click();
};

export const pressByKeys: PressByKeys = () => document.addEventListener('keydown', press, true);
