import { DirectDebitConsentAction as Action } from '@/foundation/config/enums';
import type { Company } from '@/foundation/models/records';
import { getActionsForAutogiroConsent, getActionsForAvtalegiroConsent } from './consentActions';

it.each([
  { isSigned: true, validActions: [], actions: [] },
  { isSigned: true, validActions: ['UPDATE'], actions: [Action.AUTOGIRO_CHANGE_ACCOUNT_DETAILS] },
  { isSigned: false, validActions: [], actions: [Action.AUTOGIRO_SIGN] },
  {
    isSigned: undefined,
    validActions: ['UPDATE'],
    actions: [Action.AUTOGIRO_SIGN, Action.AUTOGIRO_CHANGE_ACCOUNT_DETAILS],
  },
])(
  'lets members sign only unsigned Swedish consents, and change only updatable ones (signed: $isSigned, $validActions)',
  (consent) => {
    const { isSigned: customerHasSignedContract, validActions, actions } = consent;
    expect(getActionsForAutogiroConsent({ customerHasSignedContract, validActions })).toEqual(actions);
  },
);

const companies = [
  { id: 4, name: 'With page', settings: { useDirectDebitNoWebRegistration: true } },
  { id: 5, name: 'Without', settings: {} },
] as Company[];

it.each([
  { code: 'CANCELED', company: 4, isOffered: true },
  { code: 'ACTIVE', company: 4, isOffered: false },
  { code: 'AT_DIRECT_DEBIT_PROVIDER', company: 4, isOffered: false },
  { code: 'NOT_ACTIVATED', company: 5, isOffered: false },
  { code: 'NOT_ACTIVATED', company: 6, isOffered: false },
])(
  'lets members change only inactive Norwegian consents, at companies with a web page ($code, company $company)',
  (consent) => {
    const { code, company, isOffered } = consent;
    const actions = getActionsForAvtalegiroConsent({ status: { code }, company: { id: company, name: '' } }, companies);
    expect(actions).toHaveLength(isOffered ? 1 : 0);
  },
);
