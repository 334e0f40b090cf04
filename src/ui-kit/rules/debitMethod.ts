import type { DebitMethod, SubscriptionProduct } from '@/foundation/models/records';

type DebitedProduct = Pick<SubscriptionProduct, 'debitMethod'> | null | undefined;

const isDebitedBy = (method: DebitMethod) => (product: DebitedProduct) => product?.debitMethod === method;

/** Whether the product is paid for by Autogiro, the Swedish direct debit. */
export const isAutogiroEnabled = isDebitedBy('DIRECT_DEBIT_SE');
/** Whether the product is paid for by PBS, the Danish direct debit. */
export const isPBSEnabled = isDebitedBy('DIRECT_DEBIT_DK');
