import type { HandleBrowserBack } from './browserBack.types';

/** Does nothing on phones, where the navigation library handles the back button. */
export const handleBrowserBack: HandleBrowserBack = () => () => {};
