/** What a payment, consent or signing page tells by the address that it ends on. */
export type ReturnUrlParameters = Record<string, string | undefined>;

/** The values stay as the page wrote them: nothing is decoded. */
export const getURLParameters = (address: string): ReturnUrlParameters =>
  Object.fromEntries([...address.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]));

/** Where an address leads, whatever its query; null for what pages also pass through, such as a bank app's link. */
const getPlace = (address: string) => {
  try {
    const { origin, pathname } = new URL(address);
    return origin + pathname.replace(/\/$/, '');
  } catch {
    return null;
  }
};

/** Whether a page has ended: one that only carries the return address in its own query has not. */
export const isReturnTo = (returnAddress: string, address: string) => getPlace(address) === getPlace(returnAddress);

const paidKeys = { order: ['receiptid', 'orderid'], invoice: ['receiptid', 'invoiceid'] };
export type PaidThing = keyof typeof paidKeys;

/** REFUSED is an order's page that ended with an error: its result page says which. Null while the page has told
 * nothing. */
export const getPaymentOutcome = (paid: PaidThing, parameters: ReturnUrlParameters) => {
  const hasId = paidKeys[paid].some((key) => parameters[key]);
  if (parameters.cancelled) return 'FAILED';
  if (parameters.error) return hasId && paid === 'order' ? 'REFUSED' : 'FAILED';
  return hasId ? 'PAID' : null;
};
