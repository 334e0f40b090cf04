import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';

/** Turns what the bank's page returned into the route parameters of a result page. */
export const getResultParams = ({ receiptid, orderid, error, payLater }: ReturnUrlParameters) => ({
  receiptID: receiptid,
  orderID: orderid,
  error,
  payLater,
});
