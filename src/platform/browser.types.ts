export type Browser = {
  /** Resolves when the browser has been closed, and rejects if it can't be opened. */
  openInAppBrowser: (url: string) => Promise<void>;
  /** Does nothing on Android, where only the user can close the browser. */
  closeInAppBrowser: () => Promise<void>;
  /** Opens a web page, email or phone number outside the app. Resolves to false if nothing could open it. */
  openUrl: (url: string) => Promise<boolean>;
};
