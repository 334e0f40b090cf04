import type { DebitMethod, SubscriptionProduct } from '@/foundation/models/records';

type Debited = Pick<SubscriptionProduct, 'debitMethod'> | null | undefined;

const isDebitedBy = (method: DebitMethod) => (product: Debited) => product?.debitMethod === method;

export const isAutogiroEnabled = isDebitedBy('DIRECT_DEBIT_SE');
export const isPBSEnabled = isDebitedBy('DIRECT_DEBIT_DK');
