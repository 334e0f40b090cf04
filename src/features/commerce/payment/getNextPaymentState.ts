/** What a payment screen is doing:
 * - `form`: shows the form
 * - `preparing`: takes the steps before the bank's page, such as requesting its link
 * - `paying`: shows the bank's page
 * - `verifying`: the bank's page has reported a payment, and the server is asked to confirm it
 * - `checking`: checks with the server whether the order is still unpaid
 * - `unsure`: shows the form, but the order may have been paid, so it is checked again before the next payment
 * - `done`: has opened the result page */
export type PaymentState = 'form' | 'preparing' | 'paying' | 'verifying' | 'checking' | 'unsure' | 'done';

export type PaymentEvent =
  /** Confirm was pressed. */
  | 'PRESSED'
  /** The server has sent the link to the bank's page. */
  | 'LINK_CAME'
  /** A step before the bank's page failed or was not possible. */
  | 'STEP_FAILED'
  /** The member went back to an earlier step of the sign-up before the bank's page opened. */
  | 'STEPPED_BACK'
  /** The bank's page has reported a payment. */
  | 'SAID_PAID'
  /** The payment failed on the bank's page, or the member cancelled it or left the page. */
  | 'PAGE_CLOSED'
  /** The order has been paid or confirmed elsewhere. */
  | 'CART_ENDED'
  /** The order is still unpaid. */
  | 'STILL_OPEN'
  /** The payment has a result to show, be it a receipt or an error. */
  | 'ENDED'
  /** The order could not be fetched. */
  | 'READ_FAILED'
  /** The member has come back from the result page. */
  | 'CAME_BACK';

const transitions: Record<PaymentState, Partial<Record<PaymentEvent, PaymentState>>> = {
  form: { PRESSED: 'preparing', CART_ENDED: 'checking' },
  preparing: { LINK_CAME: 'paying', STEP_FAILED: 'checking', STEPPED_BACK: 'unsure', CART_ENDED: 'checking' },
  paying: { SAID_PAID: 'verifying', ENDED: 'done', PAGE_CLOSED: 'checking', CART_ENDED: 'checking' },
  verifying: { STILL_OPEN: 'unsure', ENDED: 'done' },
  checking: { STILL_OPEN: 'form', ENDED: 'done', READ_FAILED: 'unsure' },
  unsure: { PRESSED: 'checking', CART_ENDED: 'checking' },
  done: { CAME_BACK: 'checking' },
};

/** Returns the state after an event. An event that comes too late, or twice, doesn't change the state. */
export const getNextPaymentState = (state: PaymentState, event: PaymentEvent): PaymentState =>
  transitions[state][event] ?? state;
