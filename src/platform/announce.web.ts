import type { ScreenReader } from './announce.types';

/** Beyond the screen's edge: hidden from the eye, not from the screen reader. */
const OUT_OF_SIGHT = 'position:fixed;left:-9999px;width:1px;height:1px;overflow:hidden';

let liveRegion: HTMLElement | undefined;

function getLiveRegion(): HTMLElement {
  if (liveRegion) return liveRegion;
  liveRegion = document.createElement('div');
  liveRegion.setAttribute('aria-live', 'assertive');
  liveRegion.style.cssText = OUT_OF_SIGHT;
  document.body.append(liveRegion);
  return liveRegion;
}

/** Time enough to be read out. Later the text would only be met by who wanders through the page. */
const STAY_MS = 5000;

/** A new element for each text, because the same text twice would change nothing and stay unspoken. */
export const announce: ScreenReader['announce'] = (text) => {
  const message = document.createElement('p');
  message.textContent = text;
  getLiveRegion().replaceChildren(message);
  setTimeout(() => message.remove(), STAY_MS);
};

export const focusForScreenReader: ScreenReader['focusForScreenReader'] = ({ current }) => {
  const isTyping = document.activeElement?.matches('input, textarea, select');
  if (!(current instanceof HTMLElement) || isTyping) return;
  if (!current.hasAttribute('tabindex')) {
    current.tabIndex = -1;
    current.style.outline = 'none'; // nobody can press it, so a frame round it would only mislead
  }
  current.focus();
};
