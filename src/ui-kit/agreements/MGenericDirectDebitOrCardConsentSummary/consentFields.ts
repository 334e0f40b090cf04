import type { TranslationKey } from '@/translations/tables';

export type ConsentType = 'DIRECT_DEBIT_SE' | 'DIRECT_DEBIT_NO' | 'DIRECT_DEBIT_DK' | 'CARD_CONSENT';

/** What a consent can tell of itself; each type has some of it. */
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

type Field = [title: TranslationKey, detail: keyof ConsentDetails];

const company: Field = ['personalData:usedByCompany', 'company'];

/** In the order in which they show. */
export const consentFields: Record<ConsentType, Field[]> = {
  DIRECT_DEBIT_SE: [
    ['personalData:accountNumber', 'accountNumber'],
    company,
    ['personalData:bank', 'bank'],
    ['personalData:payerNumber', 'payerNumber'],
  ],
  DIRECT_DEBIT_NO: [
    ['personalData:kidNumber', 'kid'],
    ['personalData:vatNumber', 'vat'],
    company,
    ['personalData:companyAccountNumber', 'companyAccountNumber'],
  ],
  DIRECT_DEBIT_DK: [company],
  CARD_CONSENT: [
    ['personalData:cardNumber', 'cardNumber'],
    ['personalData:paymentCardType', 'cardType'],
    ['personalData:validThru', 'validThrough'],
    company,
  ],
};
