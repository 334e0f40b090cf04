import { getFullAccountNumber } from '@/ui-kit/rules/bankAccount';

type Account = { clearingNumber: string; accountNumber: string };
type Consent = { id: number; company?: { id: number }; bankAccount?: Account };
/** The account is left out where the club does not tell whose it has. */
type Wanted = { companyId: number } & Partial<Account>;

/** As banks write them, with blanks and hyphens, or as the club keeps them. */
const getDigits = (account?: Partial<Account>) => getFullAccountNumber(account)?.replace(/[\s-]/g, '');

/** Each company draws by a consent of its own: that of another one is left alone. */
export const findConsentWith = <Kind extends Consent>(companyId: number | undefined, consents: Kind[] | null) =>
  consents?.find(({ company }) => company?.id === companyId);

/** What has to be done with the member's consents before the company may draw from the account. */
export const getConsentChange = ({ companyId, ...account }: Wanted, consents: Consent[]) => {
  const consent = findConsentWith(companyId, consents);
  if (!consent) return { change: 'ADD' } as const;
  const isKnown = getDigits(account) === getDigits(consent.bankAccount);
  return isKnown ? ({ change: 'NONE' } as const) : ({ change: 'UPDATE', consentId: consent.id } as const);
};
