import type { AvtalegiroConsentOutcome } from '../store/payment/actions';
import {
  getPurchaseStatus,
  type PaymentReturnParams,
  type PurchaseStatus,
  shouldCheckAvtalegiro,
} from './getPurchaseStatus';

const paid = { receiptID: '5', orderID: '7' };
const registered = { ...paid, created: 'directDebitConsentNo' };

it.each<{ result: PaymentReturnParams; isChecked: boolean }>([
  { result: paid, isChecked: true },
  { result: { orderID: '7' }, isChecked: false },
  { result: { ...paid, error: 'PAYMENT_FAILED' }, isChecked: false },
  { result: registered, isChecked: false },
  { result: { ...registered, error: 'REGISTRATION_FAILED' }, isChecked: true },
])('shouldCheckAvtalegiro returns $isChecked for the return parameters $result', ({ result, isChecked }) => {
  expect(shouldCheckAvtalegiro(result)).toBe(isChecked);
});

it.each<{ result: PaymentReturnParams; outcome?: AvtalegiroConsentOutcome | null; status: PurchaseStatus | null }>([
  { result: paid, status: 'PAID' },
  { result: paid, outcome: null, status: null },
  { result: paid, outcome: { status: 'failed' }, status: 'PAID' },
  { result: paid, outcome: { status: 'web-registration', registrationUrl: '/page' }, status: 'TO_REGISTER' },
  { result: paid, outcome: { status: 'incomplete', consent: null }, status: 'TO_SETTLE' },
  { result: { ...paid, error: 'PAYMENT_FAILED' }, outcome: null, status: 'PAYMENT_FAILED' },
  { result: registered, status: 'REGISTERED' },
  { result: { ...registered, error: 'REGISTRATION_FAILED' }, outcome: null, status: null },
  {
    result: { ...registered, error: 'REGISTRATION_FAILED' },
    outcome: { status: 'valid' },
    status: 'REGISTRATION_FAILED',
  },
])(
  'getPurchaseStatus returns $status for the return parameters $result and the consent outcome $outcome',
  ({ result, outcome, status }) => {
    expect(getPurchaseStatus(result, outcome)).toBe(status);
  },
);
