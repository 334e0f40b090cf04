import type { PaymentMethod, PaymentMethodType } from '@/foundation/models/records';
import type { Translate } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';

type Method = Pick<PaymentMethod, 'type'>;

export const isPaymentMethodAvailable = (methods: Method[] | null | undefined, wanted: PaymentMethodType) =>
  methods?.some(({ type }) => type === wanted) ?? false;

/** The club may have one that the app does not know yet, and that shows as its type. */
export const getPaymentMethodDisplayName = (type: PaymentMethodType, t: Translate) =>
  t(`paymentMethod:${type}` satisfies TranslationKey, type);

/** Swish and Vipps ask the payer on the phone, and have to know which. */
export const paymentMethodRequiresInput = (method?: Method | null) =>
  method?.type === 'SWISH' || method?.type === 'VIPPS';

export const findAPaymentMethodWhichDoesNotRequireInput = <Offered extends Method>(methods: Offered[]) =>
  methods.find((method) => !paymentMethodRequiresInput(method));

export const checkIfAllPaymentMethodsRequireInput = (methods: Method[]) =>
  methods.length > 0 && methods.every(paymentMethodRequiresInput);
