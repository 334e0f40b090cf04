import type { AvtalegiroConsentOutcome } from '../store/payment/actions';

/** The value of the URL parameter `created` when the member returns from the bank's page for Norwegian direct debit
 * (Avtalegiro), even after a failed registration. */
export const AVTALEGIRO_CREATED = 'directDebitConsentNo';

/** The URL parameters that the payment page, or the bank's page for Avtalegiro, adds when it sends the member back to
 * the app. */
export type PaymentReturnParams = { receiptID?: string; orderID?: string; error?: string; created?: string };

/** `TO_REGISTER`: the member still has to register a bank account on the bank's page for Avtalegiro. `TO_SETTLE`: there
 * is no such page, so the member has to contact the bank. */
export type PurchaseStatus =
  'PAID' | 'PAYMENT_FAILED' | 'TO_REGISTER' | 'TO_SETTLE' | 'REGISTERED' | 'REGISTRATION_FAILED';

const isFromAvtalegiroPage = ({ created }: PaymentReturnParams) => created === AVTALEGIRO_CREATED;

/** An `error` from the bank's page for Avtalegiro is about the registration. Any other is about the payment. */
const hasPaymentFailed = (returnParams: PaymentReturnParams) =>
  Boolean(returnParams.error) && !isFromAvtalegiroPage(returnParams);

/** Whether the purchase may still need a consent for Avtalegiro. */
export const shouldCheckAvtalegiro = (returnParams: PaymentReturnParams) => {
  const hasJustRegistered = isFromAvtalegiroPage(returnParams) && !returnParams.error;
  return Boolean(returnParams.receiptID) && !hasPaymentFailed(returnParams) && !hasJustRegistered;
};

/** Returns what the result page tells the member, or null while that is still unknown. `consentOutcome` is null while
 * it is loading, and undefined if no consent has to be checked. */
export const getPurchaseStatus = (
  returnParams: PaymentReturnParams,
  consentOutcome: AvtalegiroConsentOutcome | null | undefined,
): PurchaseStatus | null => {
  if (hasPaymentFailed(returnParams)) return 'PAYMENT_FAILED';
  if (consentOutcome === null) return null;
  if (isFromAvtalegiroPage(returnParams)) return returnParams.error ? 'REGISTRATION_FAILED' : 'REGISTERED';
  if (consentOutcome?.status === 'web-registration') return 'TO_REGISTER';
  const mustContactBank = consentOutcome?.status === 'newly-created' || consentOutcome?.status === 'incomplete';
  // If the consent couldn't be checked, the status is `PAID` as well, because the payment itself went through.
  return mustContactBank ? 'TO_SETTLE' : 'PAID';
};
