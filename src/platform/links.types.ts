export type OpenedLink = { url: string };

export type Links = {
  /** Resolves to the link that started the app, or to null if the app was started without one. */
  getInitialLink: () => Promise<OpenedLink | null>;
  /** Reports each link that is opened while the app is running. */
  onLink: (listener: (link: OpenedLink) => void) => () => void;
};
