/** What a pay screen is at: its form, all that comes before the bank's page, that page, asking the server whether the page
 * told the truth, asking whether the order is still to be paid, the form with that unknown, or the result page on top. */
export type PaymentState = 'form' | 'preparing' | 'paying' | 'verifying' | 'checking' | 'unsure' | 'done';

export type PaymentEvent =
  /** Confirm was pressed. */
  | 'PRESSED'
  | 'LINK_CAME'
  /** A step before the bank's page failed, or can't be made. */
  | 'STEP_FAILED'
  /** The member went back to an earlier step while the link was on its way. */
  | 'STEPPED_BACK'
  /** The bank's page says that it took the money. */
  | 'SAID_PAID'
  /** The bank's page was cancelled, failed or was left. */
  | 'PAGE_CLOSED'
  /** The order is no cart any more. */
  | 'CART_ENDED'
  | 'STILL_OPEN'
  /** There is a result to show. */
  | 'ENDED'
  | 'READ_FAILED'
  /** The member is back from the result page. */
  | 'CAME_BACK';

const moves: Record<PaymentState, Partial<Record<PaymentEvent, PaymentState>>> = {
  form: { PRESSED: 'preparing', CART_ENDED: 'checking' },
  preparing: { LINK_CAME: 'paying', STEP_FAILED: 'checking', STEPPED_BACK: 'unsure', CART_ENDED: 'checking' },
  paying: { SAID_PAID: 'verifying', ENDED: 'done', PAGE_CLOSED: 'checking', CART_ENDED: 'checking' },
  verifying: { STILL_OPEN: 'unsure', ENDED: 'done' },
  checking: { STILL_OPEN: 'form', ENDED: 'done', READ_FAILED: 'unsure' },
  unsure: { PRESSED: 'checking', CART_ENDED: 'checking' },
  done: { CAME_BACK: 'checking' },
};

/** An event that comes too late, or twice, changes nothing. */
export const getNextPaymentState = (state: PaymentState, event: PaymentEvent): PaymentState =>
  moves[state][event] ?? state;
