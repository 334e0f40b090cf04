import type { PaymentMethod, PaymentMethodType } from '@/foundation/models/records';
import type { Translate } from '@/foundation/util/translator';

type Method = Pick<PaymentMethod, 'type'>;

export const isPaymentMethodAvailable = (methods: Method[] | null | undefined, wanted: PaymentMethodType) =>
  methods?.some(({ type }) => type === wanted) ?? false;

export const getPaymentMethodDisplayName = (type: string, t: Translate) => t(`paymentMethod:${type}`, type);

/** Swish and Vipps ask the payer on the phone, and have to know which. */
export const paymentMethodRequiresInput = (method?: Method | null) =>
  method?.type === 'SWISH' || method?.type === 'VIPPS';

export const findAPaymentMethodWhichDoesNotRequireInput = <Offered extends Method>(methods: Offered[]) =>
  methods.find((method) => !paymentMethodRequiresInput(method));

export const checkIfAllPaymentMethodsRequireInput = (methods: Method[]) =>
  methods.length > 0 && methods.every(paymentMethodRequiresInput);
