import type { SubscriptionProduct } from '@/foundation/models/records';

type PaymentPlan = { key: string };

const isPaidOnce = ({ debitMethod }: SubscriptionProduct) => debitMethod === 'MANUAL_DEBIT';
const isPaidRepeatedly = ({ debitMethod }: SubscriptionProduct) =>
  debitMethod === 'RECURRING_CARD_PAYMENT' || Boolean(debitMethod?.startsWith('DIRECT_DEBIT_'));

const filterByPlan = new Map([
  ['ALL', () => true],
  ['OTP', isPaidOnce],
  ['RCP', isPaidRepeatedly],
]);

/** Returns the subscriptions that fit the payment plan: all, those paid once (`OTP`) or those with recurring payments
 * (`RCP`). */
export const getFilteredSubscriptionProducts = (products: SubscriptionProduct[], { key }: PaymentPlan) =>
  products.filter(filterByPlan.get(key) ?? (() => false));
