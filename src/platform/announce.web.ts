import type { ScreenReader } from './announce.types';

/** Moves an element off the screen, where only screen readers find it. */
const VISUALLY_HIDDEN = 'position:fixed;left:-9999px;width:1px;height:1px;overflow:hidden';

let liveRegion: HTMLElement | undefined;

function getLiveRegion(): HTMLElement {
  if (liveRegion) return liveRegion;
  liveRegion = document.createElement('div');
  liveRegion.setAttribute('aria-live', 'assertive');
  liveRegion.style.cssText = VISUALLY_HIDDEN;
  document.body.append(liveRegion);
  return liveRegion;
}

/** How long an announcement stays in the page: long enough to be read out, but not so long that somebody who browses
 * the page with a screen reader comes across it. */
const ANNOUNCEMENT_DURATION_MS = 5000;

/** Adds a new element for each announcement, because screen readers would ignore the same text in the same element. */
export const announce: ScreenReader['announce'] = (text) => {
  const message = document.createElement('p');
  message.textContent = text;
  getLiveRegion().replaceChildren(message);
  setTimeout(() => message.remove(), ANNOUNCEMENT_DURATION_MS);
};

export const focusForScreenReader: ScreenReader['focusForScreenReader'] = ({ current }) => {
  const isTyping = document.activeElement?.matches('input, textarea, select');
  if (!(current instanceof HTMLElement) || isTyping) return;
  if (!current.hasAttribute('tabindex')) {
    current.tabIndex = -1;
    current.style.outline = 'none'; // no focus ring, because the element can't be pressed
  }
  current.focus();
};
