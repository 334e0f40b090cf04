import type { HandleBrowserBack } from './browserBack.types';
import { simulatedPhone } from './simulatedPhone.web';

/** The state of an extra entry in the browser's history. The back button removes this entry instead of leaving the
 * page. */
const EXTRA_ENTRY = { isSpare: true };

/** Adds the extra entry if it is missing. Runs on every click, because browsers skip entries that a page adds by
 * itself. */
const addExtraEntry = () => {
  if (!history.state?.isSpare) history.pushState(EXTRA_ENTRY, '');
};

/** Runs when the back button has removed the extra entry. Leaves the page if the app can't go back any further. */
const goBackInApp = () => {
  if (simulatedPhone.pressBack()) addExtraEntry();
  else history.back();
};

/** A press of the browser's back button removes the extra entry, which triggers `popstate`. */
export const handleBrowserBack: HandleBrowserBack = (goBack) => {
  const unsubscribe = simulatedPhone.onBack(goBack);
  window.addEventListener('click', addExtraEntry, true);
  window.addEventListener('popstate', goBackInApp);
  return () => {
    unsubscribe();
    window.removeEventListener('click', addExtraEntry, true);
    window.removeEventListener('popstate', goBackInApp);
  };
};
