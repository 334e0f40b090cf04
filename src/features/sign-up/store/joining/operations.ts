import {
  type RequestedAccount,
  SignatureCaseStatus,
  storeRequestedAccount,
} from '@/features/accounts/store/subscription/actions';
import {
  createCustomerAccount,
  createSignatureCasesForOrder,
  updateSignatureSignStatusForOrder,
} from '@/features/accounts/store/subscription/operations';
import { updateOrder } from '@/features/commerce/store/orders/operations';
import { generatePaymentOrConfirmLink } from '@/features/commerce/store/services/operations';
import { getSubscriptionStatus } from '@/features/purchases/rules/subscriptionStatus';
import { CustomersService } from '@/foundation/api/CustomersService';
import { PaymentService } from '@/foundation/api/PaymentService';
import { Feature, feature } from '@/foundation/config/features';
import { PAYMENT_RESULT_URL } from '@/foundation/config/settings';
import type { CustomerRegistrationData, Order, PayerAlias, PaymentLink } from '@/foundation/models/records';
import { logInWithTokens, requestTokens, updateCustomer } from '@/foundation/store/auth/operations';
import type { AppThunk, RootState } from '@/foundation/store/types';
import { getSetting } from '@/foundation/store/useSetting';
import { createErrorMessage, type ErrorMessage, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { isAutogiroEnabled } from '@/ui-kit/rules/debitMethod';
import { getCountryOfFacility } from '@/ui-kit/rules/facilityCountry';
import { getConsentChange } from '../../rules/getConsentChange';
import { isSamePerson } from '../../rules/registration';
import { isPaidByPbs } from '../../rules/steps';
import type { DirectDebitDetails, PbsConsentInfo } from '../payment/actions';
import {
  addDanishDirectDebitConsent,
  addSwedishDirectDebitConsent,
  updateSwedishDirectDebitConsent,
} from '../payment/operations';
import {
  attempt,
  createApplicantCheck,
  OperationAborted,
  queueSignUpOperation,
  type RunStep,
  unwrapOutcome,
} from './queueSignUpOperation';

/** Whether the server may have done what was requested, in spite of the error. */
const isInconclusive = (error?: ErrorMessage) => error?.code === SOMETHING_WENT_WRONG;

const isAlreadyRegistered = ({ fieldErrors = [] }: ErrorMessage) =>
  fieldErrors.some(({ errorCode }) => errorCode.includes('ALREADY_EXISTS'));

/** Returns a function that says whether the same newcomer is still signing up and nobody has logged in meanwhile. */
const createNewcomerCheck = (getState: () => RootState) => {
  const isSameApplicant = createApplicantCheck(getState);
  return () => isSameApplicant() && !getState().auth.customerId;
};

/** Logs a newcomer in and returns their customer id. Requests the tokens outside the login action, so that a rejected
 * password doesn't leave an error on the login page. */
const logIn =
  (email: string, password: string): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const isStillNewcomer = createNewcomerCheck(getState);
    const tokens = await requestTokens(email, password);
    if (!isStillNewcomer()) throw new OperationAborted();
    const customerId = unwrapOutcome(await dispatch(logInWithTokens(tokens)));
    if (!customerId) throw new OperationAborted();
    return customerId;
  };

/** Shows an error that doesn't stop the sign-up. */
type ShowWarning = (reason: ErrorMessage) => void;

/** Logs in to the account of an earlier attempt, with the password that was entered then. If the newcomer has entered
 * a different password since, the account gets the new one. */
const logInToEarlierAccount =
  (
    earlierAccount: RequestedAccount,
    { password }: CustomerRegistrationData,
    showWarning: ShowWarning,
  ): AppThunk<Promise<number>> =>
  async (dispatch) => {
    const customerId = await dispatch(logIn(earlierAccount.email, earlierAccount.password));
    if (password && password !== earlierAccount.password) {
      const { error } = await dispatch(updateCustomer({ password, oldPassword: earlierAccount.password }, customerId));
      if (error) showWarning(error);
    }
    return customerId;
  };

/** Logs in to the account that an earlier attempt may have created for this person. Returns null if there is no such
 * account, so that it can be created. */
const tryEarlierAccount =
  (person: CustomerRegistrationData, showWarning: ShowWarning): AppThunk<Promise<number | null>> =>
  async (dispatch, getState) => {
    const { requestedAccount } = getState().subscription;
    if (!requestedAccount || !isSamePerson(requestedAccount, person)) return null;
    const { result, error } = await attempt(() =>
      dispatch(logInToEarlierAccount(requestedAccount, person, showWarning)),
    );
    if (!error) return result;
    // If the account might exist, the operation ends here, so that nobody gets a second account.
    const mayAccountExist = requestedAccount.isCreated || isInconclusive(error);
    if (mayAccountExist) throw new OperationAborted(error);
    return null;
  };

/** Creates an account, logs in to it, and returns the customer id. Stores the login data before the request, so that
 * the next attempt can log in if the response gets lost. */
const createAccount =
  (person: CustomerRegistrationData, showWarning: ShowWarning): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const isStillNewcomer = createNewcomerCheck(getState);
    const { requestedAccount: earlierAccount } = getState().subscription;
    const { email, password = '', ssn, birthDate, firstName } = person;
    const newAccount = { email, password, ssn, birthDate, firstName, isCreated: false };
    dispatch(storeRequestedAccount(newAccount));
    const { error } = await dispatch(createCustomerAccount(person));
    if (!isStillNewcomer()) throw new OperationAborted();
    if (!error) {
      dispatch(storeRequestedAccount({ ...newAccount, isCreated: true }));
      return dispatch(logIn(email, password));
    }
    // It is unclear whether the account exists. The next attempt starts by trying to log in to it.
    if (isInconclusive(error)) throw new OperationAborted(error);
    // The server refused the new account, so the login data of the earlier attempt is restored.
    dispatch(storeRequestedAccount(earlierAccount));
    // "Already registered" can mean that the earlier attempt created the account after all, although the server has
    // just refused the login to it. That login is then tried once more.
    const wasCreatedEarlier = earlierAccount && isSamePerson(earlierAccount, person) && isAlreadyRegistered(error);
    if (!wasCreatedEarlier) throw new OperationAborted(error);
    return dispatch(logInToEarlierAccount(earlierAccount, person, showWarning));
  };

/** Returns the customer id of the logged-in member. If nobody is logged in, logs the newcomer in first, and creates
 * their account if there is none yet. */
const getOrCreateAccount =
  (person: CustomerRegistrationData | null, showWarning: ShowWarning): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const { customerId } = getState().auth;
    if (customerId) return customerId;
    if (!person) throw new Error('The personal data of the newcomer is missing');
    return (await dispatch(tryEarlierAccount(person, showWarning))) ?? dispatch(createAccount(person, showWarning));
  };

/** Creates an account for the newcomer and logs in to it. Skips what an earlier attempt has already done. */
export const ensureAccount = (person: CustomerRegistrationData, showWarning: ShowWarning) =>
  queueSignUpOperation((runStep) => runStep(getOrCreateAccount(person, showWarning)));

/** Logs in if an earlier attempt created the newcomer's account but got no further, for example because the response
 * was lost. The result is the customer id, or null if there is no such account.
 *
 * Call this before the server validates the personal data. Otherwise the validation would report the e-mail address of
 * that account as taken. */
export const logInIfAccountExists = (person: CustomerRegistrationData, showWarning: ShowWarning) =>
  queueSignUpOperation((runStep) => runStep(tryEarlierAccount(person, showWarning)));

/** Whether the member has a subscription that isn't cancelled. Also true if the subscriptions can't be loaded. */
const hasSubscription = (customerId: number) =>
  CustomersService.getCustomerSubscriptions(customerId)
    .then((subscriptions) => subscriptions.some((subscription) => getSubscriptionStatus(subscription) !== 'CANCELLED'))
    .catch(() => true);

/** Saves the personal data that was entered in the sign-up, and makes the facility of the purchase the home facility.
 *
 * After a purchase in another country, members keep their home facility and personal number if they already have a
 * subscription, or if they have a personal number and entered no new one. */
const saveProfile =
  (customerId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameApplicant = createApplicantCheck(getState);
    const { subscription, customer } = getState();
    if (!subscription.personalData) return;
    // `changes.businessUnit` is the facility of the purchase.
    const { password, ...changes } = subscription.personalData;
    const { businessUnit: homeFacility, ssn: oldNumber } = customer.customerProfile ?? {};
    const homeCountry = getCountryOfFacility(homeFacility);
    const purchaseCountry = getCountryOfFacility(subscription.selectedBusinessUnit);
    const isOtherCountry = homeCountry && purchaseCountry && homeCountry !== purchaseCountry;
    const hasOnlyOldNumber = oldNumber && !changes.ssn;
    const keepsHomeFacility = isOtherCountry && (hasOnlyOldNumber || (await hasSubscription(customerId)));
    if (!isSameApplicant()) return;
    // If no `ssn` is sent, the server keeps the old one.
    const changesWithOldHome = { ...changes, businessUnit: homeFacility?.id, ssn: undefined };
    // Errors are ignored, so that the purchase can continue.
    await dispatch(updateCustomer(keepsHomeFacility ? changesWithOldHome : changes, customerId));
  };

/** Saves the bank account for Swedish direct debit: adds a consent, or updates the existing one. Changes nothing if an
 * earlier attempt has already saved the account. */
const saveAutogiroConsent =
  (customerId: number, details: DirectDebitDetails): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameApplicant = createApplicantCheck(getState);
    const consents = await PaymentService.fetchDirectDebitSE(customerId);
    if (!isSameApplicant()) return;
    const { accountNumber, clearingNumber, companyId, ssn } = details;
    const account = [accountNumber, clearingNumber, companyId, ssn] as const;
    const requiredChange = getConsentChange(details, consents);
    if (requiredChange.action === 'ADD') {
      unwrapOutcome(await dispatch(addSwedishDirectDebitConsent(customerId, ...account)));
    }
    if (requiredChange.action === 'UPDATE') {
      unwrapOutcome(await dispatch(updateSwedishDirectDebitConsent(requiredChange.consentId, customerId, ...account)));
    }
  };

/** Adds the bank account for Danish direct debit, unless the company already has a consent. */
const savePbsConsent =
  (
    customerId: number,
    { bankRegNumber, bankAccountNumber, company: companyId }: PbsConsentInfo,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameApplicant = createApplicantCheck(getState);
    const consents = await PaymentService.getDirectDebitForDKConsentsForCustomer(customerId);
    const requiredChange = getConsentChange({ companyId }, consents);
    if (!isSameApplicant() || requiredChange.action === 'NONE') return;
    unwrapOutcome(await dispatch(addDanishDirectDebitConsent(customerId, bankRegNumber, bankAccountNumber, companyId)));
  };

/** Saves the bank account that the member entered, if the membership is paid for by Swedish or Danish direct debit. */
const saveDirectDebitConsent =
  (customerId: number, pbsConsentInfo: PbsConsentInfo | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { subscription, payment } = getState();
    const { selectedSubscription } = subscription;
    if (isAutogiroEnabled(selectedSubscription) && payment.directDebitDetails) {
      await dispatch(saveAutogiroConsent(customerId, payment.directDebitDetails));
    }
    if (isPaidByPbs(selectedSubscription) && pbsConsentInfo) await dispatch(savePbsConsent(customerId, pbsConsentInfo));
  };

const unconfirmedAccountError = createErrorMessage('CUSTOM_BANK_ACCOUNT_UNSURE');

/** Runs `saveConsent`. If the bank account can't be saved, only shows a warning, so that the purchase can go on. */
const saveConsentOrShowWarning = async (
  runStep: RunStep,
  saveConsent: AppThunk<Promise<void>>,
  showWarning: ShowWarning,
) => {
  const tryToSave = () => runStep((dispatch) => attempt(() => dispatch(saveConsent)));
  const firstAttempt = await tryToSave();
  // The account may have been saved in spite of the error. A second attempt finds out, and saves it if it wasn't.
  const { error } = isInconclusive(firstAttempt.error) ? await tryToSave() : firstAttempt;
  if (!error) return;
  // If the applicant has left meanwhile, `runStep` aborts, so that nobody sees the warning.
  await runStep(async () => showWarning(isInconclusive(error) ? unconfirmedAccountError : error));
};

/** Assigns the order to the customer who is going to pay for it, and returns the order. */
const assignOrderTo =
  (customerId: number): AppThunk<Promise<Order>> =>
  async (dispatch, getState) => {
    const { createdOrder, order: loadedOrder } = getState().orders;
    // The loaded order is more up to date, unless it is left over from an earlier purchase.
    const order = loadedOrder?.id === createdOrder?.id ? loadedOrder : createdOrder;
    if (!order) throw new Error('There is no order to pay');
    return order.customer?.id === customerId ? order : unwrapOutcome(await dispatch(updateOrder(order.id, customerId)));
  };

/** Whether the facility wants contracts to be signed before the payment. */
export const selectMustSignFirst = (state: RootState) =>
  feature(Feature.SIGN_SUBSCRIPTION).enabled &&
  Boolean(getSetting(state, 'underskriftBeforePurchase', state.subscription.selectedBusinessUnit?.id));

/** Returns whether the member still has to sign a contract before the payment. The first call requests the contract.
 * Later calls check whether it has been signed. If a request fails, returns false, so that the purchase can go on. */
const checkMustSign =
  (customerId: number, order: Order): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!selectMustSignFirst(getState())) return false;
    const { signatureCaseStatus, signatureSignUrl } = getState().subscription;
    const isFirstCall = signatureCaseStatus === null;
    if (isFirstCall) {
      const showsLoading = false; // the page has its own loading state
      const contractUrl = await dispatch(createSignatureCasesForOrder(customerId, order, showsLoading));
      return Boolean(contractUrl);
    }
    // There is nothing to sign: no contract is needed, its request failed, or it has been signed.
    if (!signatureSignUrl || signatureCaseStatus === SignatureCaseStatus.UPDATED_ALREADY_SIGNED) return false;
    const { result } = await dispatch(updateSignatureSignStatusForOrder(customerId, order.id));
    return result === SignatureCaseStatus.UPDATED_NEED_TO_SIGN;
  };

/** Creates the contract when the order summary opens, so that the member can sign it before pressing Confirm. A
 * contract needs a customer, so newcomers get their account here. */
export const prepareSigning = (showWarning: ShowWarning) =>
  queueSignUpOperation(async (runStep, getState) => {
    const customerId = await runStep(getOrCreateAccount(getState().subscription.personalData, showWarning));
    const order = await runStep(assignOrderTo(customerId));
    // Requests the contract. The result isn't needed, because Confirm checks again.
    await runStep(checkMustSign(customerId, order));
  });

export type PaymentChoice = { paymentMethodId?: number; payerAlias?: PayerAlias };

/** Does everything that has to happen between a press on Confirm and the bank's page. Returns the link to that page, or
 * 'UNSIGNED' if the contract has to be signed first. After a failure, the next press starts at the top again and skips
 * the steps that are already done. */
export const prepareMembershipPayment = (
  pbsConsentInfo: PbsConsentInfo | null,
  { paymentMethodId, payerAlias }: PaymentChoice,
  showWarning: ShowWarning,
) =>
  queueSignUpOperation<PaymentLink | 'UNSIGNED'>(async (runStep, getState) => {
    const { auth, subscription } = getState();
    const mayHaveAccount = auth.customerId || subscription.requestedAccount;
    const customerId = await runStep(getOrCreateAccount(subscription.personalData, showWarning));
    // An account that existed before doesn't have the latest personal data yet.
    if (mayHaveAccount) await runStep(saveProfile(customerId));
    await saveConsentOrShowWarning(runStep, saveDirectDebitConsent(customerId, pbsConsentInfo), showWarning);
    const order = await runStep(assignOrderTo(customerId));
    if (await runStep(checkMustSign(customerId, order))) return 'UNSIGNED';
    return unwrapOutcome(
      await runStep(generatePaymentOrConfirmLink(order.id, PAYMENT_RESULT_URL, paymentMethodId, payerAlias)),
    );
  });
