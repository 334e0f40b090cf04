/** The query parameters that a payment, consent or signing page adds when it sends the member back to the app. They
 * contain the result. */
export type ReturnUrlParameters = Record<string, string | undefined>;

/** Reads the query parameters of a URL, but doesn't decode their values. */
export const getURLParameters = (url: string): ReturnUrlParameters =>
  Object.fromEntries([...url.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]));

/** Returns null if the string isn't a valid URL. */
const getUrlWithoutQuery = (url: string) => {
  try {
    const { origin, pathname } = new URL(url);
    return origin + pathname.replace(/\/$/, '');
  } catch {
    return null;
  }
};

/** Whether both URLs lead to the same page. Ignores their queries, because the URL of another page can contain the
 * return URL in its query. */
export const isSamePage = (returnUrl: string, url: string) => getUrlWithoutQuery(url) === getUrlWithoutQuery(returnUrl);

const idKeys = { order: ['receiptid', 'orderid'], invoice: ['receiptid', 'invoiceid'] };
export type PayableType = keyof typeof idKeys;

/** Reads the outcome of a payment from the parameters that the bank's page has added to the return URL. REFUSED means
 * that the payment of an order failed, and that the result page explains the error. FAILED stands for any other
 * failure, or for a cancelled payment. Null means that the parameters contain no outcome. */
export const getPaymentOutcome = (payableType: PayableType, parameters: ReturnUrlParameters) => {
  const hasId = idKeys[payableType].some((key) => parameters[key]);
  if (parameters.cancelled) return 'FAILED';
  if (parameters.error) return hasId && payableType === 'order' ? 'REFUSED' : 'FAILED';
  return hasId ? 'PAID' : null;
};
