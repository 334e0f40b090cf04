import type { FollowBrowserBack } from './browserBack.types';
import { simulatedPhone } from './simulatedPhone.web';

/** The page has one entry more in the browser's history than it needs, for the button to take away. */
const SPARE = { isSpare: true };

/** Browsers pass over entries that no press of the user came before. */
const keepSpare = () => {
  if (!history.state?.isSpare) history.pushState(SPARE, '');
};

const goBackInApp = () => {
  if (simulatedPhone.pressBack()) keepSpare();
  else history.back();
};

export const followBrowserBack: FollowBrowserBack = (goBack) => {
  const stopAsking = simulatedPhone.onBack(goBack);
  window.addEventListener('click', keepSpare, true);
  window.addEventListener('popstate', goBackInApp);
  return () => {
    stopAsking();
    window.removeEventListener('click', keepSpare, true);
    window.removeEventListener('popstate', goBackInApp);
  };
};
