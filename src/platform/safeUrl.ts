/** Matches the URLs that texts from the server may link to: web pages, emails and phone numbers, but no scripts. */
export const SAFE_URL = /^(?:https?|mailto|tel):/i;
