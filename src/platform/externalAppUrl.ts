/** URLs that a web view can show itself. */
const WEB_VIEW_URL = /^(?:https?|about|blob|data):/i;

/** Matches a URL in Android's intent format, `intent://path#Intent;scheme=bankapp;…`, which stands for
 * `bankapp://path`. */
const INTENT_URL = /^intent:([^#]*)#Intent;(?:[^;]*;)*?scheme=([^;]+).*$/i;

/** Returns the URL to open if a link on a web page leads to another app, such as the bank's, or null for a web page. */
export const getExternalAppUrl = (url: string): string | null =>
  WEB_VIEW_URL.test(url) ? null : url.replace(INTENT_URL, '$2:$1');
