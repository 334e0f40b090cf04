import { html, type ResponseData } from './responseData';

const returnPages = new Set(['/paymentresult', '/my-pages/payment-details', '/my-pages/my-subscriptions']);

/** The page to which payment and registration pages return. It sends its URL to the web app around it, because the app
 * can't read the URL of a frame from another origin. */
const page = `<!doctype html><meta charset="utf-8"><title>Merry Otter Club</title>
<p>All done here. You can go back to the app.</p>
<script>if (parent !== window) parent.postMessage({ address: location.href }, '*');</script>`;

export const serveReturnPage = (path: string): ResponseData | undefined =>
  returnPages.has(path) ? html(page) : undefined;
