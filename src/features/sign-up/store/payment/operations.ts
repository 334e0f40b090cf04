/*
 * Wraps requests about bank lookups, direct debit consents and payment links in the operations
 * defined in `./actions`, so that their progress and results are reported through those actions.
 * Callers dispatch the returned thunk; the sign-up, for example, unwraps the outcome of adding or
 * updating a consent and stops that step on an error. The Swedish and Danish functions mostly pass
 * their arguments on to a service. The two Norwegian flows share small helpers that load the
 * company, look up a consent, and then either fetch a registration link or create a consent. Both
 * flows check between requests that the session is still the same.
 */
import { UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS } from '@/features/accounts/store/customer/actions';
import { CompaniesService } from '@/foundation/api/CompaniesService';
import { CustomersService } from '@/foundation/api/CustomersService';
import { PaymentService } from '@/foundation/api/PaymentService';
import { ReceiptsService } from '@/foundation/api/ReceiptsService';
import { ServicesService } from '@/foundation/api/ServicesService';
import type { AutogiroConsent, AvtalegiroConsent, DebitMethod } from '@/foundation/models/records';
import { createSessionGuard } from '@/foundation/store/operation';
import * as actions from './actions';
import { getRequiredActions } from './requiredActions';

export const lookupBankUsingClearingNumber = (clearingNumber: string) =>
  actions.BANK_LOOKUP.runLatest(() => PaymentService.lookupBank(clearingNumber));

/** Lets the server check whether the company can debit this bank account. With the `consentId` of an existing direct
 * debit, checks whether that one can be switched to this account.
 *
 * `validationId` comes back in the result, to show which check the result belongs to. */
export const validateDirectDebit = (
  kind: DebitMethod,
  accountNumber: string,
  clearingNumber: string,
  companyId: number,
  ssn: string,
  validationId: number,
  consentId?: number,
) =>
  actions.VALIDATE_DIRECT_DEBIT.run(async () => {
    // Thrown inside the operation, before any request is made, so another debit method never
    // reaches the Swedish endpoints.
    if (kind !== 'DIRECT_DEBIT_SE') throw new Error(`Bank accounts can't be validated for ${kind}`);
    // Without a `consentId` the account is checked as a new direct debit. Both calls take the
    // company before the clearing number, unlike the add and update calls below.
    await (consentId
      ? PaymentService.validateUpdateDirectDebitSEConsent(accountNumber, companyId, clearingNumber, ssn, consentId)
      : PaymentService.validateAddDirectDebitSEConsent(accountNumber, companyId, clearingNumber, ssn));
    return { bankAccountNumber: accountNumber, validationId };
  });

export const fetchExistingDirectDebits = (customerId: number) =>
  actions.FETCH_DIRECT_DEBITS.run(() => PaymentService.fetchDirectDebitSE(customerId));

/**
 * `saveAutogiroConsent` spreads its account tuple into the last four parameters, so their order
 * has to match that tuple. Account and clearing number are both strings, so the type checker
 * wouldn't notice if they were swapped.
 */
export const addSwedishDirectDebitConsent = (
  customerId: number,
  accountNumber: string,
  clearingNumber: string,
  companyId: number,
  ssn: string,
) =>
  actions.ADD_DIRECT_DEBIT.run(async () => {
    await PaymentService.addDirectDebitForSE(customerId, accountNumber, clearingNumber, companyId, ssn);
  });

/**
 * Shares `ADD_DIRECT_DEBIT` with the Swedish version, so the store sees the same actions for both
 * countries.
 */
export const addDanishDirectDebitConsent = (
  customerId: number,
  bankRegNumber: string,
  bankAccountNumber: string,
  companyId: number,
) =>
  actions.ADD_DIRECT_DEBIT.run(async () => {
    await PaymentService.addDirectDebitForDK(customerId, bankRegNumber, bankAccountNumber, companyId);
  });

export const updateDirectDebitConsent = (
  consentId: number,
  kind: DebitMethod,
  customerId: number,
  accountNumber: string,
  clearingNumber: string,
  companyId: number,
  ssn: string,
) =>
  actions.UPDATE_DIRECT_DEBIT_CONSENT.run(async () => {
    if (kind !== 'DIRECT_DEBIT_SE') throw new Error(`Consents can't be updated for ${kind}`);
    // Here `consentId` comes before `ssn` and after the company, whereas this function takes it
    // first.
    await PaymentService.updateDirectDebitForSE(customerId, accountNumber, clearingNumber, companyId, consentId, ssn);
  });

/**
 * Fixes the debit method to the only one that `updateDirectDebitConsent` accepts. `consentId` and
 * `customerId` are both numbers, so mixing them up would still compile.
 */
export const updateSwedishDirectDebitConsent = (
  consentId: number,
  customerId: number,
  accountNumber: string,
  clearingNumber: string,
  companyId: number,
  ssn: string,
) => updateDirectDebitConsent(consentId, 'DIRECT_DEBIT_SE', customerId, accountNumber, clearingNumber, companyId, ssn);

/**
 * Loads all companies and picks one by id. An undefined or unknown id gives undefined, which
 * callers have to handle.
 */
const fetchCompany = async (companyId: number | undefined) =>
  (await CompaniesService.getCompanies()).find(({ id }) => id === companyId);

const createRegistrationLink = async (
  companyId: number,
  customerId: number,
  returnUrl: string,
): Promise<actions.AvtalegiroSetup> => {
  const { url = '' } = await ServicesService.generateNorwegianDirectDebitRegistrationLink(
    companyId,
    customerId,
    returnUrl,
  );
  return { status: 'web-registration', registrationUrl: url };
};

const createAvtalegiroConsent = async (customerId: number, companyId: number): Promise<actions.AvtalegiroSetup> => ({
  status: 'newly-created',
  consent: await CustomersService.createNorwegianDirectDebitConsent(customerId, companyId),
});

/**
 * A consent that is still with the direct debit provider counts as active too, so the member isn't
 * asked to register again. A missing status counts as inactive.
 */
const isActive = ({ status }: AvtalegiroConsent) => ['ACTIVE', 'AT_DIRECT_DEBIT_PROVIDER'].includes(status?.code);

const findAvtalegiroConsent = async (customerId: number, consentId: number | undefined) => {
  if (!consentId) return null;
  const consent = await CustomersService.getNorwegianDirectDebitConsent(customerId, consentId);
  // A response without an id is treated as no consent, which lets the caller create one.
  return consent.id ? consent : null;
};

/** Checks, after a purchase, whether the member still needs a consent for Norwegian direct debit (Avtalegiro). If so,
 * returns a link to the company's registration page or, if the company has none, creates the consent. */
export const handleAvtalegiroConsentForReceipt = (customerId: number, receiptId: number, returnUrl: string) =>
  actions.HANDLE_DIRECT_DEBIT_NO_FOR_RECEIPT.runLatest(async (_, getState) => {
    // Created before the first request, so that later calls compare with the session in which the
    // operation started.
    const throwIfSessionChanged = createSessionGuard(getState);
    const { debitConsents, sellerDetails } = await ReceiptsService.getReceipt(receiptId);
    // 'valid' also covers purchases that don't require Norwegian direct debit, including receipts
    // without any consent data.
    if (!debitConsents?.required?.includes('DIRECT_DEBIT_NO')) return { status: 'valid' };
    throwIfSessionChanged();
    const consent = await findAvtalegiroConsent(customerId, debitConsents.directDebitNo?.id);
    if (consent && isActive(consent)) return { status: 'valid' };
    const company = await fetchCompany(sellerDetails?.company?.id);
    // Comes right before the steps that request a link or create a consent, so that neither is
    // done for a member whose session has ended.
    throwIfSessionChanged();
    // Web registration takes precedence even if an inactive consent exists. Without it, an
    // inactive consent with id 7 ends as 'incomplete' with that consent, while no consent at all
    // leads to a new one.
    if (company?.settings?.useDirectDebitNoWebRegistration) {
      return createRegistrationLink(company.id, customerId, returnUrl);
    }
    if (!consent && company) return createAvtalegiroConsent(customerId, company.id);
    return { status: 'incomplete', consent }; // there is an inactive consent, or the company is unknown
  });

/** Returns a link to the page where the member registers for Norwegian direct debit. If the company has no such page,
 * creates the consent right away. */
export const createAvtalegiroConsentForMySubscriptions = (customerId: number, companyId: number, returnUrl: string) =>
  actions.CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS.run(async (_, getState) => {
    const throwIfSessionChanged = createSessionGuard(getState);
    const company = await fetchCompany(companyId);
    throwIfSessionChanged();
    // Doesn't look for an existing consent first. A company that isn't in the list has no settings
    // here, so the consent is requested directly with the given `companyId`.
    return company?.settings?.useDirectDebitNoWebRegistration
      ? createRegistrationLink(companyId, customerId, returnUrl)
      : createAvtalegiroConsent(customerId, companyId);
  });

export const lookupBankForMyPaymentDetails = (clearingNumber: string) =>
  actions.BANK_LOOKUP_FOR_MY_PAYMENT_DETAILS.run(() => PaymentService.lookupBank(clearingNumber), clearingNumber);

export const updateSwedishDirectDebitConsentInMyPayamentDetails = (
  customerId: number,
  consentId: number,
  consent: AutogiroConsent,
) =>
  UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS.run(() =>
    CustomersService.updateExistingSwedishDirectDebitConsent(customerId, consentId, consent),
  );

export const generateAvtalegiroLinkForMyPaymentDetails = (customerId: number, companyId: number, returnUrl: string) =>
  actions.GENERATE_AVTALEGIRO_LINK_FOR_MY_PAYMENT_DETAILS.run(async () => {
    const link = await ServicesService.generateNorwegianDirectDebitRegistrationLink(companyId, customerId, returnUrl);
    // Turns a missing or empty URL into null, so that callers have a single value to test for.
    return link.url || null;
  });

export const generateCardConsentLinkForMyPaymentDetails = (
  customerId: number,
  businessUnitId: number,
  returnUrl: string,
) =>
  actions.GENERATE_CARD_CONSENT_LINK_FOR_MY_PAYMENT_DETAILS.run(async () => {
    const link = await ServicesService.generateCardConsentLink(businessUnitId, customerId, returnUrl);
    return link.url || null;
  });

/** Finds the signature case of a consent for Swedish direct debit. Despite its name, it doesn't generate anything. */
export const generateAutogiroSignLinkForMyPaymentDetails = (customerId: number, consentId: number) =>
  actions.GENERATE_AUTOGIRO_SIGN_LINK_FOR_MY_PAYMENT_DETAILS.run(async () => {
    const cases = await CustomersService.getSignatureCasesForCustomer(customerId);
    // Takes the first case that belongs to this consent and has a document to open. A matching
    // case without a `documentUrl` is passed over, and null means that none qualified.
    return (
      cases.find(({ directDebitConsentSe, documentUrl }) => directDebitConsentSe === consentId && documentUrl) ?? null
    );
  });

export const checkForRequiredActionsForMyPages = (customerId: number) =>
  actions.CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES.run(async () => {
    // The requests run in parallel because neither needs the other's result. If one fails, the
    // whole check fails, so required actions are never worked out from half of the data.
    const [subscriptions, consents] = await Promise.all([
      CustomersService.getCustomerSubscriptions(customerId),
      CustomersService.getSwedishDirectDebitConsentsForCustomer(customerId),
    ]);
    return getRequiredActions(subscriptions, consents);
  });
