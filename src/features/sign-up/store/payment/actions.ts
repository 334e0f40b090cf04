import { createAction } from '@reduxjs/toolkit';
import type { AutogiroConsent, AvtalegiroConsent, BankLookupResult, SignatureCase } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';
import type { RequiredAction } from './requiredActions';

/** How a consent for Norwegian direct debit (Avtalegiro) is created: by the member on a web page, or directly on the
 * server. */
export type AvtalegiroSetup =
  { status: 'web-registration'; registrationUrl: string } | { status: 'newly-created'; consent: AvtalegiroConsent };
/** The result of checking, after a purchase, whether its fees can be paid by Norwegian direct debit. `incomplete`:
 * there is no active consent, and the app can't set one up. */
export type AvtalegiroConsentOutcome =
  AvtalegiroSetup | { status: 'incomplete'; consent: AvtalegiroConsent | null } | { status: 'valid' | 'failed' };
/** The Swedish bank account from which the fees of the membership will be paid. */
export type DirectDebitDetails = {
  accountNumber: string;
  clearingNumber: string;
  bankName: string;
  ssn: string;
  companyId: number;
};
/** The Danish bank account from which the fees of the membership will be paid. It is never put into the store. */
export type PbsConsentInfo = { bankRegNumber: string; bankAccountNumber: string; company: number };

export const BANK_LOOKUP = operation<BankLookupResult>('BANK_LOOKUP');
export const VALIDATE_DIRECT_DEBIT = operation<{ bankAccountNumber: string; validationId: number }>(
  'VALIDATE_DIRECT_DEBIT',
);
export const FETCH_DIRECT_DEBITS = operation<AutogiroConsent[]>('FETCH_DIRECT_DEBITS');
export const updateDirectDebitDetails = createAction<DirectDebitDetails>('UPDATE_DIRECT_DEBIT_DETAILS');
export const clearDirectDebitDetails = createAction('CLEAR_DIRECT_DEBIT_DETAILS');
export const ADD_DIRECT_DEBIT = operation('ADD_DIRECT_DEBIT');
export const UPDATE_DIRECT_DEBIT_CONSENT = operation('UPDATE_DIRECT_DEBIT_CONSENT');

export const HANDLE_DIRECT_DEBIT_NO_FOR_RECEIPT = operation<AvtalegiroConsentOutcome>(
  'HANDLE_DIRECT_DEBIT_NO_FOR_RECEIPT',
);
export const clearAvtalegiroDataForReceiptAction = createAction('CLEAR_DEBIT_NO_DATA_FOR_RECEIPT');

/** Started with the clearing number, so that the reducer can ignore late responses about an earlier number. */
export const BANK_LOOKUP_FOR_MY_PAYMENT_DETAILS = operation<BankLookupResult, string>(
  'BANK_LOOKUP_FOR_MY_PAYMENT_DETAILS',
);
export const clearBankLookupDetailsForMyPaymentDetails = createAction('CLEAR_BANK_LOOKUP_FOR_MY_PAYMENT_DETAILS');
export const clearUpdatingSwedishDirectDebitInfoInPaymentDetails = createAction(
  'CLEAR_UPDATING_DIRECT_DEBIT_CONSENT_SE_INFO_IN_MY_PAYMENT_DETAILS',
);
/** The result is the URL of a web page, or null if the server didn't create one. */
export const GENERATE_AVTALEGIRO_LINK_FOR_MY_PAYMENT_DETAILS = operation<string | null>(
  'GENERATE_AVTALEGIRO_LINK_FOR_MY_PAYMENT_DETAILS',
);
export const clearAvtalegiroLinkInMyPaymentDetails = createAction('CLEAR_AVTALEGIRO_LINK_IN_MY_PAYMENT_DETAILS');
export const GENERATE_CARD_CONSENT_LINK_FOR_MY_PAYMENT_DETAILS = operation<string | null>(
  'GENERATE_CARD_CONSENT_LINK_FOR_MY_PAYMENT_DETAILS',
);
export const clearCardConsentLinkInMyPaymentDetails = createAction('CLEAR_CARD_CONSENT_LINK_IN_MY_PAYMENT_DETAILS');
export const GENERATE_AUTOGIRO_SIGN_LINK_FOR_MY_PAYMENT_DETAILS = operation<SignatureCase | null>(
  'GENERATE_AUTOGIRO_SIGN_LINK_FOR_MY_PAYMENT_DETAILS',
);
export const clearAutogiroSignLinkInMyPaymentDetails = createAction('CLEAR_AUTOGIRO_SIGN_LINK_IN_MY_PAYMENT_DETAILS');

export const CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS = operation<AvtalegiroSetup>(
  'CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS',
);
export const clearAvtalegiroConsentInMySubscriptions = createAction(
  'CLEAR_DIRECT_DEBIT_NO_CONSENT_STATUS_IN_MY_SUBSCRIPTIONS',
);

export const CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES = operation<RequiredAction[]>('CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES');
export const clearRequiredActionsForMyPages = createAction('CLEAR_REQUIRED_ACTIONS_FOR_MY_PAGES');
