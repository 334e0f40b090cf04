/**
 * Starts the app afresh, on phones as well as in browsers.
 */
export type RestartApp = () => Promise<void>;
