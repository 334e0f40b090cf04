/*
 * Checks how the URL parameters after a payment or registration, together with the outcome of a
 * consent check, become the status of a purchase. The first table tells when the check is needed,
 * the second which status follows from its outcome. Both tables build on the same two sets of
 * parameters.
 */
import type { AvtalegiroConsentOutcome } from '../store/payment/actions';
import {
  getPurchaseStatus,
  type PaymentReturnParams,
  type PurchaseStatus,
  shouldCheckAvtalegiro,
} from './getPurchaseStatus';

const paid = { receiptID: '5', orderID: '7' };
/**
 * Only `created` differs from a payment, so it alone decides whether an added `error` is about the
 * registration or the payment.
 */
const registered = { ...paid, created: 'directDebitConsentNo' };

// An error has opposite effects: it prevents the check after a payment, but makes it necessary
// after a registration.
it.each<{ event: string; result: PaymentReturnParams; isChecked: boolean }>([
  { event: 'a payment', result: paid, isChecked: true },
  { event: 'a payment without a receipt', result: { orderID: '7' }, isChecked: false },
  { event: 'a failed payment', result: { ...paid, error: 'PAYMENT_FAILED' }, isChecked: false },
  { event: 'a registration', result: registered, isChecked: false },
  { event: 'a failed registration', result: { ...registered, error: 'REGISTRATION_FAILED' }, isChecked: true },
])('shouldCheckAvtalegiro returns $isChecked after $event', ({ result, isChecked }) => {
  expect(shouldCheckAvtalegiro(result)).toBe(isChecked);
});

// An `outcome` that is left out means that no check is needed, and null that it is still running.
// The failed payment has null as well, but must be reported without waiting, so getPurchaseStatus
// has to look at the payment error before it looks for null.
it.each<{
  event: string;
  result: PaymentReturnParams;
  outcome?: AvtalegiroConsentOutcome | null;
  status: PurchaseStatus | null;
}>([
  { event: 'a payment that needs no consent', result: paid, status: 'PAID' },
  { event: 'a payment whose consent is still being checked', result: paid, outcome: null, status: null },
  { event: 'a payment whose consent cannot be checked', result: paid, outcome: { status: 'failed' }, status: 'PAID' },
  {
    event: 'a payment that needs a registration',
    result: paid,
    outcome: { status: 'web-registration', registrationUrl: '/page' },
    status: 'TO_REGISTER',
  },
  {
    event: 'a payment that needs a consent from the bank',
    result: paid,
    outcome: { status: 'incomplete', consent: null },
    status: 'TO_SETTLE',
  },
  {
    event: 'a failed payment',
    result: { ...paid, error: 'PAYMENT_FAILED' },
    outcome: null,
    status: 'PAYMENT_FAILED',
  },
  { event: 'a registration', result: registered, status: 'REGISTERED' },
  {
    event: 'a failed registration whose consent is still being checked',
    result: { ...registered, error: 'REGISTRATION_FAILED' },
    outcome: null,
    status: null,
  },
  {
    event: 'a failed registration',
    result: { ...registered, error: 'REGISTRATION_FAILED' },
    outcome: { status: 'valid' },
    status: 'REGISTRATION_FAILED',
  },
])('getPurchaseStatus returns $status after $event', ({ result, outcome, status }) => {
  expect(getPurchaseStatus(result, outcome)).toBe(status);
});
