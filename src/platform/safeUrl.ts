/** What a link in a text from the server may lead to: the web, a mail or a phone call, but never a script. */
export const SAFE_ADDRESS = /^(?:https?|mailto|tel):/i;
