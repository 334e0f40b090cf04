import { DirectDebitConsentAction } from '@/foundation/config/enums';
import type { AutogiroConsent, AvtalegiroConsent, Company } from '@/foundation/models/records';

const { AUTOGIRO_SIGN, AUTOGIRO_CHANGE_ACCOUNT_DETAILS, AVTALEGIRO_CHANGE_ACCOUNT_DETAILS } = DirectDebitConsentAction;

type Autogiro = Partial<Pick<AutogiroConsent, 'customerHasSignedContract' | 'validActions'>>;

export const getActionsForAutogiroConsent = ({ customerHasSignedContract, validActions = [] }: Autogiro) => [
  ...(customerHasSignedContract ? [] : [AUTOGIRO_SIGN]),
  ...(validActions.includes('UPDATE') ? [AUTOGIRO_CHANGE_ACCOUNT_DETAILS] : []),
];

type Avtalegiro = Partial<Pick<AvtalegiroConsent, 'status' | 'company'>>;

/** Returns what the member can do with a consent for Norwegian direct debit. Until it is active, the bank account can
 * be changed on the company's web page, if there is one. */
export const getActionsForAvtalegiroConsent = ({ status, company }: Avtalegiro, companies: Company[]) => {
  const isActive = status?.code === 'ACTIVE' || status?.code === 'AT_DIRECT_DEBIT_PROVIDER';
  const hasPage = companies.find(({ id }) => id === company?.id)?.settings?.useDirectDebitNoWebRegistration;
  return !isActive && hasPage ? [AVTALEGIRO_CHANGE_ACCOUNT_DETAILS] : [];
};
