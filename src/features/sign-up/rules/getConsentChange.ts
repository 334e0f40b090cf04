import { getFullAccountNumber } from '@/ui-kit/rules/bankAccount';

type Account = { clearingNumber: string; accountNumber: string };
type Consent = { id: number; company?: { id: number }; bankAccount?: Account };
/** The account is left out for Danish consents, because the server doesn't return any account numbers to compare. */
type RequestedAccount = { companyId: number } & Partial<Account>;

/** Removes blanks and hyphens, because the same account number can be written with or without them. */
const getDigits = (account?: Partial<Account>) => getFullAccountNumber(account)?.replace(/[\s-]/g, '');

/** Members have a separate consent for each company. */
export const findConsentOfCompany = <Kind extends Consent>(companyId: number | undefined, consents: Kind[] | null) =>
  consents?.find(({ company }) => company?.id === companyId);

/** Returns what has to be done so that the company can charge this bank account: add a consent, update the existing
 * one, or nothing. */
export const getConsentChange = ({ companyId, ...account }: RequestedAccount, consents: Consent[]) => {
  const consent = findConsentOfCompany(companyId, consents);
  if (!consent) return { action: 'ADD' } as const;
  const isSameAccount = getDigits(account) === getDigits(consent.bankAccount); // both undefined for Danish consents
  return isSameAccount ? ({ action: 'NONE' } as const) : ({ action: 'UPDATE', consentId: consent.id } as const);
};
