import { DirectDebitConsentAction } from '@/foundation/config/enums';
import type { AutogiroConsent, AvtalegiroConsent, Company } from '@/foundation/models/records';

const { AUTOGIRO_SIGN, AUTOGIRO_CHANGE_ACCOUNT_DETAILS, AVTALEGIRO_CHANGE_ACCOUNT_DETAILS } = DirectDebitConsentAction;

type Autogiro = Partial<Pick<AutogiroConsent, 'customerHasSignedContract' | 'validActions'>>;

/** What the member may do with a Swedish consent. */
export const getActionsForAutogiroConsent = ({ customerHasSignedContract, validActions = [] }: Autogiro) => [
  ...(customerHasSignedContract ? [] : [AUTOGIRO_SIGN]),
  ...(validActions.includes('UPDATE') ? [AUTOGIRO_CHANGE_ACCOUNT_DETAILS] : []),
];

type Avtalegiro = Partial<Pick<AvtalegiroConsent, 'status' | 'company'>>;

/** A Norwegian account is named on a page of the bank's, where the company has one. */
export const getActionsForAvtalegiroConsent = ({ status, company }: Avtalegiro, companies: Company[]) => {
  const isSettled = status?.code === 'ACTIVE' || status?.code === 'AT_DIRECT_DEBIT_PROVIDER';
  const hasPage = companies.find(({ id }) => id === company?.id)?.settings?.useDirectDebitNoWebRegistration;
  return !isSettled && hasPage ? [AVTALEGIRO_CHANGE_ACCOUNT_DETAILS] : [];
};
