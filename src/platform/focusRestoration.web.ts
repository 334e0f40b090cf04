import type { EnableFocusRestoration } from './focusRestoration.types';

/** Focuses a disabled button again once it is enabled, unless another element has the focus by then. Browsers take the
 * focus away from disabled buttons. */
const restoreFocusWhenEnabled = ({ target: button }: FocusEvent) => {
  if (!(button instanceof HTMLButtonElement) || !button.disabled) return;
  const observer = new MutationObserver(() => {
    if (button.disabled) return;
    observer.disconnect();
    if (document.activeElement === document.body) button.focus({ preventScroll: true });
  });
  observer.observe(button, { attributeFilter: ['disabled'] });
};

export const enableFocusRestoration: EnableFocusRestoration = () =>
  document.addEventListener('focusout', restoreFocusWhenEnabled);
