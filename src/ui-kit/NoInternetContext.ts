import { createContext } from 'react';

/** True while the no-internet screen covers the app. Dialogs, sheets and tooltips must then be hidden. */
export const NoInternetContext = createContext(false);
