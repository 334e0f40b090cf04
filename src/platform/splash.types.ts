export type Splash = {
  /** Keeps the system's splash screen visible until the app hides it. */
  keepSplash: () => Promise<void>;
  hideSplash: () => Promise<void>;
};
