import type { AvtalegiroConsentOutcome } from '../store/payment/actions';

/** What the page of a Norwegian bank says that it has made. */
export const AVTALEGIRO_CREATED = 'directDebitConsentNo';

/** What a payment page, or after it a bank's page, told by its return address. */
export type PaymentReturn = { receiptID?: string; orderID?: string; error?: string; created?: string };

export type ResultNews = 'PAID' | 'PAYMENT_FAILED' | 'TO_REGISTER' | 'TO_SETTLE' | 'REGISTERED' | 'REGISTRATION_FAILED';

const isFromBank = ({ created }: PaymentReturn) => created === AVTALEGIRO_CREATED;

/** Whether a purchase may still want a Norwegian account. One that came to nothing does not, nor one whose account has
 * just been registered. */
export const mayNeedAvtalegiro = (result: PaymentReturn) =>
  Boolean(result.receiptID) && isFromBank(result) === Boolean(result.error);

/** Null while nobody knows what is still needed. Without `outcome` nothing is asked for. */
export const getResultNews = (
  result: PaymentReturn,
  outcome: AvtalegiroConsentOutcome | null | undefined,
): ResultNews | null => {
  if (result.error && !isFromBank(result)) return 'PAYMENT_FAILED';
  if (outcome === null) return null;
  if (isFromBank(result)) return result.error ? 'REGISTRATION_FAILED' : 'REGISTERED';
  if (outcome?.status === 'web-registration') return 'TO_REGISTER';
  return outcome?.status === 'newly-created' || outcome?.status === 'incomplete' ? 'TO_SETTLE' : 'PAID';
};
