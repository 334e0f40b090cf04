import type { ComponentType } from 'react';

export type HtmlViewProps = {
  /** As the server sends it: scripts, frames and event attributes are left out. */
  html: string;
  color: string;
  linkColor: string;
  fontSize: number;
  fontFamily: string;
  boldFamily: string;
  italicFamily: string;
  /** Hears web, mail and phone addresses only. */
  onLink: (address: string) => void;
};

export type HtmlViewComponent = ComponentType<HtmlViewProps>;
