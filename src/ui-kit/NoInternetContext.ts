import { createContext } from 'react';

/** True while the no-internet screen covers the app: dialogs, sheets and tooltips give way to it. */
export const NoInternetContext = createContext(false);
