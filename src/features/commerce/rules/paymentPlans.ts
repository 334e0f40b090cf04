import type { SubscriptionProduct } from '@/foundation/models/records';

type PaymentPlan = { key: string };

const isPaidOnce = ({ debitMethod }: SubscriptionProduct) => debitMethod === 'MANUAL_DEBIT';
const isPaidRepeatedly = ({ debitMethod }: SubscriptionProduct) =>
  debitMethod === 'RECURRING_CARD_PAYMENT' || Boolean(debitMethod?.startsWith('DIRECT_DEBIT_'));

const plans = new Map([
  ['ALL', () => true],
  ['OTP', isPaidOnce],
  ['RCP', isPaidRepeatedly],
]);

/** The subscriptions that can be paid as the member prefers. */
export const getFilteredSubscriptionProducts = (products: SubscriptionProduct[], { key }: PaymentPlan) =>
  products.filter(plans.get(key) ?? (() => false));
