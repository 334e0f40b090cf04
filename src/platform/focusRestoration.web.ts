import type { KeepFocus } from './focusRestoration.types';

/** A browser takes the focus from a button that is disabled. */
const giveBack = ({ target: button }: FocusEvent) => {
  if (!(button instanceof HTMLButtonElement) || !button.disabled) return;
  const observer = new MutationObserver(() => {
    if (button.disabled) return;
    observer.disconnect();
    if (document.activeElement === document.body) button.focus({ preventScroll: true });
  });
  observer.observe(button, { attributeFilter: ['disabled'] });
};

export const keepFocus: KeepFocus = () => document.addEventListener('focusout', giveBack);
