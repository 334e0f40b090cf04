export type Browser = {
  /** Ends when the user has closed the browser; fails when it cannot be opened. */
  openInAppBrowser: (url: string) => Promise<void>;
  /** Android leaves closing to the user. */
  closeInAppBrowser: () => Promise<void>;
  /** Hands a web, mail or phone address to the system; answers whether anything opened it. */
  openAddress: (url: string) => Promise<boolean>;
};
