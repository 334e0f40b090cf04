import { html, type Reply } from './responseData';

const returnPages = new Set(['/paymentresult', '/my-pages/payment-details', '/my-pages/my-subscriptions']);

/** Tells its own address to the window around it, which cannot read it where the app has another origin. */
const page = `<!doctype html><meta charset="utf-8"><title>Merry Otter Club</title>
<p>All done here. You can go back to the app.</p>
<script>if (parent !== window) parent.postMessage({ address: location.href }, '*');</script>`;

export const serveReturnPage = (path: string): Reply | undefined => (returnPages.has(path) ? html(page) : undefined);
