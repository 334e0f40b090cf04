/*
 * Checks how links on a web page are sorted. Links that a web view can show give null, and other
 * schemes come back unchanged. Android intent links are rewritten to the scheme they name,
 * wherever it stands among the parameters.
 */
import { getExternalAppUrl } from './externalAppUrl';

// The last intent gives an `https` URL instead of null, because the web view check sees the
// original `intent:` link.
it.each([
  { url: 'https://bank.example/pay?next=bank://', appUrl: null },
  { url: 'about:srcdoc', appUrl: null },
  { url: 'blob:https://bank.example/1', appUrl: null },
  { url: 'data:text/html,Hi', appUrl: null },
  { url: 'bankapp:///?token=1&redirect=null', appUrl: 'bankapp:///?token=1&redirect=null' },
  { url: 'tel:+4612345', appUrl: 'tel:+4612345' },
  {
    url: 'intent://sign/1?a=b#Intent;scheme=bankapp;package=example.bank;end',
    appUrl: 'bankapp://sign/1?a=b',
  },
  {
    url: 'intent:///?token=1#Intent;action=android.intent.action.VIEW;scheme=bankapp;S.browser_fallback_url=x;end;',
    appUrl: 'bankapp:///?token=1',
  },
  {
    url: 'intent://bank.example/pay#Intent;package=example.bank;scheme=https;end',
    appUrl: 'https://bank.example/pay',
  },
])('returns $appUrl as the URL of another app for the link $url', ({ url, appUrl }) => {
  expect(getExternalAppUrl(url)).toBe(appUrl);
});
