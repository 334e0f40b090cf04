import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';

/** What the result pages are opened with. */
export const getResultParams = ({ receiptid, orderid, error, payLater }: ReturnUrlParameters) => ({
  receiptID: receiptid,
  orderID: orderid,
  error,
  payLater,
});
