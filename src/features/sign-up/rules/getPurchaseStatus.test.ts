import type { AvtalegiroConsentOutcome } from '../store/payment/actions';
import { getResultNews, mayNeedAvtalegiro, type PaymentReturn, type ResultNews } from './getPurchaseStatus';

const paid = { receiptID: '5', orderID: '7' };
const registered = { ...paid, created: 'directDebitConsentNo' };

it.each<{ result: PaymentReturn; mayNeed: boolean }>([
  { result: paid, mayNeed: true },
  { result: { orderID: '7' }, mayNeed: false },
  { result: { ...paid, error: 'PAYMENT_FAILED' }, mayNeed: false },
  { result: registered, mayNeed: false },
  { result: { ...registered, error: 'REGISTRATION_FAILED' }, mayNeed: true },
])('$result may need a Norwegian account: $mayNeed', ({ result, mayNeed }) => {
  expect(mayNeedAvtalegiro(result)).toBe(mayNeed);
});

it.each<{ result: PaymentReturn; outcome?: AvtalegiroConsentOutcome | null; news: ResultNews | null }>([
  { result: paid, news: 'PAID' },
  { result: paid, outcome: null, news: null },
  { result: paid, outcome: { status: 'failed' }, news: 'PAID' },
  { result: paid, outcome: { status: 'web-registration', registrationUrl: '/page' }, news: 'TO_REGISTER' },
  { result: paid, outcome: { status: 'incomplete', consent: null }, news: 'TO_SETTLE' },
  { result: { ...paid, error: 'PAYMENT_FAILED' }, outcome: null, news: 'PAYMENT_FAILED' },
  { result: registered, news: 'REGISTERED' },
  { result: { ...registered, error: 'REGISTRATION_FAILED' }, outcome: null, news: null },
  {
    result: { ...registered, error: 'REGISTRATION_FAILED' },
    outcome: { status: 'valid' },
    news: 'REGISTRATION_FAILED',
  },
])('$result with $outcome says $news', ({ result, outcome, news }) => {
  expect(getResultNews(result, outcome)).toBe(news);
});
