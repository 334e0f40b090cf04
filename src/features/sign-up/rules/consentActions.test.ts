/*
 * Checks which actions are offered for the two kinds of direct debit consent. Autogiro actions
 * depend on the consent alone, Avtalegiro actions also on the settings of the consent's company,
 * which is looked up in `companies`.
 */
import { DirectDebitConsentAction } from '@/foundation/config/enums';
import type { Company } from '@/foundation/models/records';
import { getActionsForAutogiroConsent, getActionsForAvtalegiroConsent } from './consentActions';

// The last row leaves the signature undefined, which counts as unsigned. It also fixes the order
// of the result: signing comes before changing the account.
it.each([
  { consent: 'a signed consent', isSigned: true, validActions: [], actions: [] },
  {
    consent: 'a signed consent that can be updated',
    isSigned: true,
    validActions: ['UPDATE'],
    actions: ['AUTOGIRO_CHANGE_ACCOUNT_DETAILS'],
  },
  { consent: 'an unsigned consent', isSigned: false, validActions: [], actions: ['AUTOGIRO_SIGN'] },
  {
    consent: 'an unsigned consent that can be updated',
    isSigned: undefined,
    validActions: ['UPDATE'],
    actions: ['AUTOGIRO_SIGN', 'AUTOGIRO_CHANGE_ACCOUNT_DETAILS'],
  },
])(
  'getActionsForAutogiroConsent returns $actions for $consent',
  ({ isSigned: customerHasSignedContract, validActions, actions }) => {
    const offeredActions = getActionsForAutogiroConsent({ customerHasSignedContract, validActions });
    // Turns the returned enum values into their names, so the table can list readable names.
    expect(offeredActions.map((action) => DirectDebitConsentAction[action])).toEqual(actions);
  },
);

/**
 * Id 5 has settings without the flag, and id 6, used below, is absent on purpose: both must give
 * no action. The cast allows entries with just these fields.
 */
const companies = [
  { id: 4, name: 'With page', settings: { useDirectDebitNoWebRegistration: true } },
  { id: 5, name: 'Without', settings: {} },
] as Company[];

// Only `ACTIVE` and `AT_DIRECT_DEBIT_PROVIDER` block the action, so a canceled consent still gets
// it.
it.each([
  { code: 'CANCELED', company: 4, companyType: 'a company with a registration page', actionCount: 1 },
  { code: 'ACTIVE', company: 4, companyType: 'a company with a registration page', actionCount: 0 },
  { code: 'AT_DIRECT_DEBIT_PROVIDER', company: 4, companyType: 'a company with a registration page', actionCount: 0 },
  { code: 'NOT_ACTIVATED', company: 5, companyType: 'a company without a registration page', actionCount: 0 },
  { code: 'NOT_ACTIVATED', company: 6, companyType: 'an unknown company', actionCount: 0 },
])(
  'getActionsForAvtalegiroConsent returns $actionCount actions for a consent with the status $code and $companyType',
  ({ code, company, actionCount }) => {
    // The company is found by its id, so the name in the consent plays no part.
    const actions = getActionsForAvtalegiroConsent({ status: { code }, company: { id: company, name: '' } }, companies);
    expect(actions).toHaveLength(actionCount);
  },
);
