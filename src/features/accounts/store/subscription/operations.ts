import { ConsentTypesService } from '@/foundation/api/ConsentTypesService';
import { CustomersService } from '@/foundation/api/CustomersService';
import { OrdersService } from '@/foundation/api/OrdersService';
import { PaymentService } from '@/foundation/api/PaymentService';
import { ServicesService } from '@/foundation/api/ServicesService';
import type { SsnType } from '@/foundation/config/enums';
import type { CustomerRegistrationData, Order, SignatureCase } from '@/foundation/models/records';
import { createSessionGuard } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { type SetFieldError, setFieldErrors } from '@/foundation/util/errors';
import type { Translate } from '@/foundation/util/translator';
import { isFacilityInSweden } from '@/ui-kit/rules/facilityCountry';
import { getSsnType } from '@/ui-kit/rules/personalId';
import { formatPersonalIdForServer } from '../../rules/personalId';
import * as actions from './actions';

export const lookupCustomer = (ssn: string, businessUnitId: number) =>
  actions.LOOKUP_CUSTOMER.run(() => CustomersService.lookupCustomer(ssn, businessUnitId), ssn);

export const validateSSN = (ssn: string, businessUnitId: number, type: SsnType) =>
  actions.VALIDATE_SSN.run(
    () => ServicesService.validateSSN(formatPersonalIdForServer(ssn, type), businessUnitId),
    ssn,
  );

/** Checks a personal number, and whether it belongs to an existing member. In Sweden this also gets the person's name
 * and address from the population register. */
export const checkPersonalId = (ssn: string, facility: { id: number; location: string }): AppThunk<Promise<unknown>> =>
  isFacilityInSweden(facility) ? lookupCustomer(ssn, facility.id) : validateSSN(ssn, facility.id, getSsnType(facility));

/** Has the server validate personal data, and shows the errors next to the fields. Returns the data if it is valid, so
 * that the reducer stores it. */
const runValidation = (
  data: CustomerRegistrationData,
  sendRequest: () => Promise<unknown>,
  setFieldError: SetFieldError,
  t: Translate,
) =>
  actions.VALIDATE_CUSTOMER.runLatest(async () => {
    try {
      await sendRequest();
      return data;
    } catch (error) {
      setFieldErrors(error, setFieldError, t);
      throw error;
    }
  });

export const validateCustomer = (data: CustomerRegistrationData, setFieldError: SetFieldError, t: Translate) =>
  runValidation(data, () => CustomersService.validateCustomer(data), setFieldError, t);

export const validateExistingCustomer = (
  data: CustomerRegistrationData,
  customerId: number,
  setFieldError: SetFieldError,
  t: Translate,
) => runValidation(data, () => CustomersService.validateExistingCustomer(data, customerId), setFieldError, t);

export const getPersonalDataConsentTypes = (businessUnitId: number) =>
  actions.GET_PERSONAL_DATA_CONSENT.runLatest(() => ConsentTypesService.getConsentTypes(businessUnitId));

export const createCustomerAccount = (data: CustomerRegistrationData, createdFor: actions.CreatedFor = 'confirm') =>
  actions.CREATE_CUSTOMER.run(async () => ({
    createdCustomer: await CustomersService.createCustomer(data),
    createdFor,
  }));

const needsSignature = ({ signed, documentUrl }: SignatureCase) => !signed && Boolean(documentUrl);

/** Returns the signature case with the order's unsigned contract, or undefined if there is none. */
const findUnsignedCase = async (customerId: number, orderId: number) => {
  const cases = await CustomersService.getSignatureCasesForCustomer(customerId);
  return cases.find((signatureCase) => signatureCase.order?.id === orderId && needsSignature(signatureCase));
};

/** Returns the URL of an unsigned contract of the order. If there is none, creates a contract for each membership in
 * the order. Returns null if none of these needs a signature. */
const getOrCreateContractUrl = async (
  customerId: number,
  { id, customer, subscriptionItems }: Order,
  throwIfSessionChanged: () => void,
) => {
  if (!customer) await OrdersService.updateOrderCustomer(id, customerId);
  throwIfSessionChanged();
  const unsignedCase = await findUnsignedCase(customerId, id);
  if (unsignedCase) return unsignedCase.documentUrl;
  throwIfSessionChanged();
  const createdCases = await Promise.all(
    subscriptionItems.map((item) => CustomersService.createSignatureCaseForSubscription(customerId, item.id)),
  );
  return createdCases.find(needsSignature)?.documentUrl ?? null;
};

/** Returns the URL of the contract that the member has to sign for an order. Returns null if there is none, and also
 * after an error. */
export const createSignatureCasesForOrder =
  (customerId: number, order: Order, showsLoading = true): AppThunk<Promise<string | null>> =>
  async (dispatch, getState) => {
    const getContractUrl = () => getOrCreateContractUrl(customerId, order, createSessionGuard(getState));
    const { result } = await dispatch(actions.CREATE_SIGNATURE_CASES_FOR_ORDER.run(getContractUrl, showsLoading));
    return result ?? null;
  };

/** Checks whether the order's contract still has to be signed. */
export const updateSignatureSignStatusForOrder = (customerId: number, orderId: number) =>
  actions.UPDATE_SIGNATURE_CASES_STATUS_FOR_ORDER.run(async () =>
    (await findUnsignedCase(customerId, orderId))
      ? actions.SignatureCaseStatus.UPDATED_NEED_TO_SIGN
      : actions.SignatureCaseStatus.UPDATED_ALREADY_SIGNED,
  );

/** Checks whether the member already has a consent for Danish direct debit with this company. If the check fails,
 * `onResult` gets false, so that the member is asked for the bank details. */
export const checkForExistingPBSConsents = (
  customerId: number,
  companyId: number,
  onResult: (hasConsent: boolean) => void,
) =>
  actions.CHECK_FOR_EXISTING_PBS_CONSENT.run(async () => {
    let hasConsent = false;
    try {
      const consents = await PaymentService.getDirectDebitForDKConsentsForCustomer(customerId);
      hasConsent = consents.some(({ company }) => company?.id === companyId);
    } finally {
      onResult(hasConsent);
    }
  });

/** Loads the contract of a subscription, whether signed or not. In spite of its name, it doesn't generate anything. */
export const generateSubscriptionSignLinkForMySubscriptions = (customerId: number, subscriptionId: number) =>
  actions.GENERATE_SUBSCRIPTION_SIGN_LINK_FOR_MY_SUBSCRIPTIONS.run(async () => {
    const cases = await CustomersService.getSignatureCasesForCustomer(customerId);
    return cases.find(({ subscription, documentUrl }) => subscription === subscriptionId && documentUrl) ?? null;
  });
