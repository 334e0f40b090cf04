import type { PaymentMethod, PaymentMethodType } from '@/foundation/models/records';
import type { Translate } from '@/foundation/util/translator';

export const isPaymentMethodAvailable = (
  methods: Pick<PaymentMethod, 'type'>[] | null | undefined,
  wanted: PaymentMethodType,
) => methods?.some(({ type }) => type === wanted) ?? false;

export const getPaymentMethodDisplayName = (type: string, t: Translate) => t(`paymentMethod:${type}`, type);
