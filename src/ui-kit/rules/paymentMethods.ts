import type { PaymentMethod, PaymentMethodType } from '@/foundation/models/records';
import type { Translate } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';

type Method = Pick<PaymentMethod, 'type'>;

export const isPaymentMethodAvailable = (methods: Method[] | null | undefined, wantedType: PaymentMethodType) =>
  methods?.some(({ type }) => type === wantedType) ?? false;

/** Returns the translated name of a payment method, or its type if the app has no translation yet. */
export const getPaymentMethodDisplayName = (type: PaymentMethodType, t: Translate) =>
  t(`paymentMethod:${type}` satisfies TranslationKey, type);

/** Whether the payer must enter a phone number: Swish and Vipps ask for confirmation on the payer's phone. */
export const paymentMethodRequiresInput = (method?: Method | null) =>
  method?.type === 'SWISH' || method?.type === 'VIPPS';

export const findAPaymentMethodWhichDoesNotRequireInput = <Offered extends Method>(methods: Offered[]) =>
  methods.find((method) => !paymentMethodRequiresInput(method));

export const checkIfAllPaymentMethodsRequireInput = (methods: Method[]) =>
  methods.length > 0 && methods.every(paymentMethodRequiresInput);
