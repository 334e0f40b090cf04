export type OpenedLink = { url: string };

export type Links = {
  /** The link that started the app, null when it was started otherwise. */
  getOpeningLink: () => Promise<OpenedLink | null>;
  /** Links opened while the app runs. */
  onLink: (listener: (link: OpenedLink) => void) => () => void;
};
