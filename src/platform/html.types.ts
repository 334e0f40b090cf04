import type { ComponentType } from 'react';

export type HtmlViewProps = {
  /** Can contain anything that the server sends: scripts, frames and event attributes are removed. */
  html: string;
  color: string;
  linkColor: string;
  fontSize: number;
  fontFamily: string;
  boldFamily: string;
  italicFamily: string;
  /** Called when a web, email or phone link is pressed. Other links do nothing. */
  onLink: (url: string) => void;
};

export type HtmlViewComponent = ComponentType<HtmlViewProps>;
