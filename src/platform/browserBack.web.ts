import type { HandleBrowserBack } from './browserBack.types';
import { simulatedPhone } from './simulatedPhone.web';

/** The state of an extra entry in the browser's history, which the back button removes instead of leaving the page. */
const EXTRA_ENTRY = { isSpare: true };

/** Adds the extra entry if it is missing. Runs on every click, because the back button skips entries that a page has
 * added without a click. */
const addExtraEntry = () => {
  if (!history.state?.isSpare) history.pushState(EXTRA_ENTRY, '');
};

/** Runs when the back button has removed the extra entry. Leaves the page if the app can't go back any further. */
const handlePopState = () => {
  if (simulatedPhone.pressBack()) addExtraEntry();
  else history.back();
};

/** Calls `goBack` when the browser's back button is pressed, unless a dialog or another listener handles the press.
 *
 * To catch the button, each click adds an extra entry to the history if there is none. The button removes this entry
 * instead of leaving the page, and the browser then sends `popstate`. */
export const handleBrowserBack: HandleBrowserBack = (goBack) => {
  // `goBack` runs when `handlePopState` presses the simulated phone's back button.
  const unsubscribe = simulatedPhone.onBack(goBack);
  window.addEventListener('click', addExtraEntry, true);
  window.addEventListener('popstate', handlePopState);
  return () => {
    unsubscribe();
    window.removeEventListener('click', addExtraEntry, true);
    window.removeEventListener('popstate', handlePopState);
  };
};
