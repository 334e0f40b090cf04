/*
 * Maps each type of consent to the details that its summary shows, as pairs of a title and a
 * detail name. The summary walks through the list for its type in order and looks up each value by
 * name.
 */
import type { TranslationKey } from '@/translations/tables';

export type ConsentType = 'DIRECT_DEBIT_SE' | 'DIRECT_DEBIT_NO' | 'DIRECT_DEBIT_DK' | 'CARD_CONSENT';

/** All details that a consent can have. Each type of consent has only some of them. */
export type ConsentDetails = Partial<
  Record<
    | 'accountNumber'
    | 'bank'
    | 'payerNumber'
    | 'kid'
    | 'vat'
    | 'companyAccountNumber'
    | 'cardNumber'
    | 'cardType'
    | 'validThrough'
    | 'company',
    string
  >
>;

/**
 * Both halves are typed, so a misspelt translation key or detail name doesn't compile.
 */
type Field = [title: TranslationKey, detail: keyof ConsentDetails];

/**
 * Used by all four types of consent, so a change here reaches every list.
 */
const companyField: Field = ['personalData:usedByCompany', 'company'];

/**
 * The `Record` demands a list for each `ConsentType`. Within a list, a detail may occur only once,
 * because its name is the React key of the row.
 */
export const consentFields: Record<ConsentType, Field[]> = {
  DIRECT_DEBIT_SE: [
    ['personalData:accountNumber', 'accountNumber'],
    companyField,
    ['personalData:bank', 'bank'],
    ['personalData:payerNumber', 'payerNumber'],
  ],
  DIRECT_DEBIT_NO: [
    ['personalData:kidNumber', 'kid'],
    ['personalData:vatNumber', 'vat'],
    companyField,
    ['personalData:companyAccountNumber', 'companyAccountNumber'],
  ],
  DIRECT_DEBIT_DK: [companyField],
  CARD_CONSENT: [
    ['personalData:cardNumber', 'cardNumber'],
    ['personalData:paymentCardType', 'cardType'],
    ['personalData:validThru', 'validThrough'],
    companyField,
  ],
};
