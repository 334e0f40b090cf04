/** What a web view shows by itself. */
const PAGE = /^(?:https?|about|blob|data):/i;

/** Android's own way of writing an app's address puts the scheme behind it, among other wishes. */
const INTENT = /^intent:([^#]*)#Intent;(?:[^;]*;)*?scheme=([^;]+).*$/i;

/** The address by which a page asks for an app, the bank's for instance; null for another page. */
export const readAppAddress = (address: string): string | null =>
  PAGE.test(address) ? null : address.replace(INTENT, '$2:$1');
