/*
 * Runs sequences of events through the payment's transition table and compares only the state in
 * which each sequence ends. Each one starts in `form`. An event without an entry for the current
 * state leaves that state as it is, which is how the late and repeated events are covered.
 */
import { getNextPaymentState, type PaymentEvent, type PaymentState } from './getNextPaymentState';

/**
 * `reduce` hands the state so far and the next event to the function, and the cast types the
 * running state as any payment state instead of just `form`.
 */
const getFinalState = (events: PaymentEvent[]) => events.reduce(getNextPaymentState, 'form' as PaymentState);

// For example, `PRESSED`, `STEPPED_BACK`, `LINK_CAME` goes from `form` to `preparing` to `unsure`.
// There the link has no entry, so the bank's page stays closed and the order is checked before the
// next payment.
it.each<{ scenario: string; events: PaymentEvent[]; finalState: PaymentState }>([
  { scenario: 'a successful payment', events: ['PRESSED', 'LINK_CAME', 'SAID_PAID', 'ENDED'], finalState: 'done' },
  { scenario: 'a second press on Confirm', events: ['PRESSED', 'PRESSED'], finalState: 'preparing' },
  {
    scenario: "a second return from the bank's page",
    events: ['PRESSED', 'LINK_CAME', 'SAID_PAID', 'PAGE_CLOSED'],
    finalState: 'verifying',
  },
  {
    scenario: 'a reported payment that was never made',
    events: ['PRESSED', 'LINK_CAME', 'SAID_PAID', 'STILL_OPEN'],
    finalState: 'unsure',
  },
  {
    scenario: 'a payment reported after it was cancelled',
    events: ['PRESSED', 'LINK_CAME', 'PAGE_CLOSED', 'SAID_PAID'],
    finalState: 'checking',
  },
  {
    scenario: 'a press on Confirm while the order is checked',
    events: ['PRESSED', 'STEP_FAILED', 'PRESSED'],
    finalState: 'checking',
  },
  {
    scenario: 'a failed step before the payment',
    events: ['PRESSED', 'STEP_FAILED', 'STILL_OPEN'],
    finalState: 'form',
  },
  {
    scenario: 'a failed step for an order that is already paid',
    events: ['PRESSED', 'STEP_FAILED', 'ENDED'],
    finalState: 'done',
  },
  {
    scenario: 'a failed check of the order and another press on Confirm',
    events: ['PRESSED', 'STEP_FAILED', 'READ_FAILED', 'PRESSED'],
    finalState: 'checking',
  },
  {
    scenario: 'a link that arrives after the member went back',
    events: ['PRESSED', 'STEPPED_BACK', 'LINK_CAME'],
    finalState: 'unsure',
  },
  {
    scenario: 'a link that arrives after the cart was closed',
    events: ['PRESSED', 'CART_ENDED', 'LINK_CAME'],
    finalState: 'checking',
  },
  {
    scenario: 'a cart that is closed while its result page is open',
    events: ['PRESSED', 'LINK_CAME', 'ENDED', 'CART_ENDED'],
    finalState: 'done',
  },
  {
    scenario: 'a return from the result page',
    events: ['PRESSED', 'LINK_CAME', 'ENDED', 'CAME_BACK'],
    finalState: 'checking',
  },
])('the payment state is "$finalState" after $scenario', ({ events, finalState }) => {
  expect(getFinalState(events)).toBe(finalState);
});
