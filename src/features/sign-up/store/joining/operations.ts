import { keepSentAccount, type SentAccount, SignatureCaseStatus } from '@/features/accounts/store/subscription/actions';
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
import { logInWith, requestTokens, updateCustomer } from '@/foundation/store/auth/operations';
import type { AppThunk, RootState } from '@/foundation/store/types';
import { getSetting } from '@/foundation/store/useSetting';
import { type ErrorMessage, ownError, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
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
import { attempt, endRun, getResult, runAlone, watchApplicant } from './queueSignUpOperation';

/** Nobody knows whether the club has done what it was asked. */
const isAnswerLost = ({ code }: ErrorMessage) => code === SOMETHING_WENT_WRONG;

const isTaken = ({ fieldErrors = [] }: ErrorMessage) =>
  fieldErrors.some(({ errorCode }) => errorCode.includes('ALREADY_EXISTS'));

/** Nobody is let in who does not wait for it any more, nor when somebody else has logged in meanwhile. */
const watchNewcomer = (getState: () => RootState) => {
  const isWaiting = watchApplicant(getState);
  return () => isWaiting() && !getState().auth.customerId;
};

/** A refusal is no news for the login page, so the club is asked before anybody logs in. */
const logIn =
  (email: string, password: string): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const isAwaited = watchNewcomer(getState);
    const tokens = await requestTokens(email, password);
    if (!isAwaited()) return endRun();
    return getResult(await dispatch(logInWith(tokens))) ?? endRun();
  };

/** Hears of what failed without ending the run. */
type Warn = (reason: ErrorMessage) => void;

/** The password may be another by now: what was typed last is what a member remembers. */
const logInToSentAccount =
  (sent: SentAccount, { password }: CustomerRegistrationData, warn: Warn): AppThunk<Promise<number>> =>
  async (dispatch) => {
    const customerId = await dispatch(logIn(sent.email, sent.password));
    if (password && password !== sent.password) {
      const { error } = await dispatch(updateCustomer({ password, oldPassword: sent.password }, customerId));
      if (error) warn(error);
    }
    return customerId;
  };

/** Null when no account was asked for, when it was for somebody else, or when the club does not know it. */
const takeUpAccount =
  (person: CustomerRegistrationData, warn: Warn): AppThunk<Promise<number | null>> =>
  async (dispatch, getState) => {
    const { sentAccount } = getState().subscription;
    if (!sentAccount || !isSamePerson(sentAccount, person)) return null;
    const { result, error } = await attempt(() => dispatch(logInToSentAccount(sentAccount, person, warn)));
    if (!error) return result;
    return sentAccount.isCreated || isAnswerLost(error) ? endRun(error) : null;
  };

const createAccount =
  (person: CustomerRegistrationData, warn: Warn): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const isAwaited = watchNewcomer(getState);
    const { sentAccount: earlier } = getState().subscription;
    const { email, password = '', ssn, birthDate, firstName } = person;
    const sent = { email, password, ssn, birthDate, firstName, isCreated: false };
    dispatch(keepSentAccount(sent));
    const { error } = await dispatch(createCustomerAccount(person));
    if (!isAwaited()) return endRun();
    if (error && !isAnswerLost(error)) {
      dispatch(keepSentAccount(earlier));
      const hasArrivedAfterAll = earlier && isSamePerson(earlier, person) && isTaken(error);
      return hasArrivedAfterAll ? dispatch(logInToSentAccount(earlier, person, warn)) : endRun(error);
    }
    if (error) return endRun(error);
    dispatch(keepSentAccount({ ...sent, isCreated: true }));
    return dispatch(logIn(email, password));
  };

/** Gives the customer id of whoever is signed in, or of the newcomer, who is from then on. */
const openAccount =
  (person: CustomerRegistrationData | null, warn: Warn): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const { customerId } = getState().auth;
    if (customerId) return customerId;
    if (!person) throw new Error('Nobody has said who joins');
    return (await dispatch(takeUpAccount(person, warn))) ?? dispatch(createAccount(person, warn));
  };

/** Makes an account and logs in to it, unless that was done before. */
export const ensureAccount = (person: CustomerRegistrationData, warn: Warn) =>
  runAlone((take) => take(openAccount(person, warn)));

/** For a press that begins with the club's validation, which would call the e-mail of a lost account taken. */
export const resumeAccount = (person: CustomerRegistrationData, warn: Warn) =>
  runAlone((take) => take(takeUpAccount(person, warn)));

/** Who cannot be asked about may have one. */
const hasSubscription = (customerId: number) =>
  CustomersService.getCustomerSubscriptions(customerId)
    .then((all) => all.some((one) => getSubscriptionStatus(one) !== 'CANCELLED'))
    .catch(() => true);

/** A member is at home where he buys. Only abroad he may be bound to the club before: by the personal number that counts
 * there, unless he gives another, or by a subscription. */
const saveProfile =
  (customerId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isAwaited = watchApplicant(getState);
    const { subscription, customer } = getState();
    if (!subscription.personalData) return;
    const { password, ...changes } = subscription.personalData;
    const { businessUnit, ssn } = customer.customerProfile ?? {};
    const home = getCountryOfFacility(businessUnit);
    const country = getCountryOfFacility(subscription.selectedBusinessUnit);
    const isAbroad = home && country && home !== country;
    const isBound = isAbroad && ((ssn && !changes.ssn) || (await hasSubscription(customerId)));
    if (!isAwaited()) return;
    const atHome = { ...changes, businessUnit: businessUnit?.id, ssn: undefined };
    await dispatch(updateCustomer(isBound ? atHome : changes, customerId));
  };

/** The member's consents tell what an earlier press has done: nothing is added to a list that could not be read. */
const saveAutogiroConsent =
  (customerId: number, details: DirectDebitDetails): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isAwaited = watchApplicant(getState);
    const { accountNumber, clearingNumber, companyId, ssn } = details;
    const account = [accountNumber, clearingNumber, companyId, ssn] as const;
    const needed = getConsentChange(details, await PaymentService.fetchDirectDebitSE(customerId));
    if (!isAwaited()) return;
    if (needed.change === 'ADD') getResult(await dispatch(addSwedishDirectDebitConsent(customerId, ...account)));
    if (needed.change === 'UPDATE') {
      getResult(await dispatch(updateSwedishDirectDebitConsent(needed.consentId, customerId, ...account)));
    }
  };

const savePbsConsent =
  (customerId: number, { bankRegNumber, bankAccountNumber, company }: PbsConsentInfo): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isAwaited = watchApplicant(getState);
    const consents = await PaymentService.getDirectDebitForDKConsentsForCustomer(customerId);
    if (!isAwaited() || getConsentChange({ companyId: company }, consents).change === 'NONE') return;
    getResult(await dispatch(addDanishDirectDebitConsent(customerId, bankRegNumber, bankAccountNumber, company)));
  };

const saveConsent =
  (customerId: number, pbsConsentInfo: PbsConsentInfo | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { subscription, payment } = getState();
    const { selectedSubscription } = subscription;
    if (isAutogiroEnabled(selectedSubscription) && payment.directDebitDetails) {
      await dispatch(saveAutogiroConsent(customerId, payment.directDebitDetails));
    }
    if (isPaidByPbs(selectedSubscription) && pbsConsentInfo) await dispatch(savePbsConsent(customerId, pbsConsentInfo));
  };

/** The bank account is neither known to be saved, nor refused. */
const unsureAccount = ownError('CUSTOM_BANK_ACCOUNT_UNSURE');

/** Nobody pays an order that is not his. */
const giveOrderTo =
  (customerId: number): AppThunk<Promise<Order>> =>
  async (dispatch, getState) => {
    const { createdOrder, order: readOrder } = getState().orders;
    const order = readOrder?.id === createdOrder?.id ? readOrder : createdOrder;
    if (!order) throw new Error('There is no order to pay');
    return order.customer?.id === customerId ? order : getResult(await dispatch(updateOrder(order.id, customerId)));
  };

/** Where the club has its contracts signed before it takes money. */
export const selectSignsFirst = (state: RootState) =>
  feature(Feature.SIGN_SUBSCRIPTION).enabled &&
  Boolean(getSetting(state, 'underskriftBeforePurchase', state.subscription.selectedBusinessUnit?.id));

/** A contract that could not be had, or looked for, does not stand in the way. */
const isLeftToSign =
  (customerId: number, order: Order): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!selectSignsFirst(getState())) return false;
    const { signatureCaseStatus, signatureSignUrl } = getState().subscription;
    if (signatureCaseStatus === null) {
      return Boolean(await dispatch(createSignatureCasesForOrder(customerId, order, false)));
    }
    if (!signatureSignUrl || signatureCaseStatus === SignatureCaseStatus.UPDATED_ALREADY_SIGNED) return false;
    const { result } = await dispatch(updateSignatureSignStatusForOrder(customerId, order.id));
    return result === SignatureCaseStatus.UPDATED_NEED_TO_SIGN;
  };

/** Has the contract ready by the time that the member reads the summary of the order. */
export const prepareSigning = (warn: Warn) =>
  runAlone(async (take, getState) => {
    const customerId = await take(openAccount(getState().subscription.personalData, warn));
    const order = await take(giveOrderTo(customerId));
    await take(isLeftToSign(customerId, order));
  });

/** How the member pays now. */
export type PaymentChoice = { paymentMethodId?: number; payerAlias?: PayerAlias };

/** All that lies between a press on Confirm and the bank's page, in its order. Each press begins at the top and skips
 * what is done. */
export const joinClub = (
  pbsConsentInfo: PbsConsentInfo | null,
  { paymentMethodId, payerAlias }: PaymentChoice,
  warn: Warn,
) =>
  runAlone<PaymentLink | 'UNSIGNED'>(async (take, getState) => {
    const { auth, subscription } = getState();
    const customerId = await take(openAccount(subscription.personalData, warn));
    // What was typed may be newer than what the club has of a member, or of a newcomer since an earlier press.
    if (auth.customerId || subscription.sentAccount) await take(saveProfile(customerId));
    const trySaving = () => take((dispatch) => attempt(() => dispatch(saveConsent(customerId, pbsConsentInfo))));
    const first = await trySaving();
    const { error } = first.error && isAnswerLost(first.error) ? await trySaving() : first;
    if (error && isAnswerLost(error)) await take(async () => warn(unsureAccount));
    else if (error) warn(error);
    const order = await take(giveOrderTo(customerId));
    if (await take(isLeftToSign(customerId, order))) return 'UNSIGNED';
    return getResult(
      await take(generatePaymentOrConfirmLink(order.id, PAYMENT_RESULT_URL, paymentMethodId, payerAlias)),
    );
  });
