import { ConsentTypesService } from '@/foundation/api/ConsentTypesService';
import { CustomersService } from '@/foundation/api/CustomersService';
import { OrdersService } from '@/foundation/api/OrdersService';
import { PaymentService } from '@/foundation/api/PaymentService';
import { ServicesService } from '@/foundation/api/ServicesService';
import type { SsnType } from '@/foundation/config/enums';
import type { CustomerRegistrationData, Order, SignatureCase } from '@/foundation/models/records';
import { keepToSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { reportFieldErrors, type SetFieldError } from '@/foundation/util/errors';
import type { Translate } from '@/foundation/util/translator';
import { isFacilityInSweden } from '@/ui-kit/rules/facilityCountry';
import { getSsnType } from '@/ui-kit/rules/personalId';
import { getPersonalIdToSend } from '../../rules/personalId';
import * as actions from './actions';

export const lookupCustomer = (ssn: string, businessUnitId: number) =>
  actions.LOOKUP_CUSTOMER.run(() => CustomersService.lookupCustomer(ssn, businessUnitId), ssn);

export const validateSSN = (ssn: string, businessUnitId: number, type: SsnType) =>
  actions.VALIDATE_SSN.run(() => ServicesService.validateSSN(getPersonalIdToSend(ssn, type), businessUnitId), ssn);

/** Asks who a personal number belongs to: in Sweden the register of persons, elsewhere the club alone. */
export const checkPersonalId = (ssn: string, facility: { id: number; location: string }): AppThunk<Promise<unknown>> =>
  isFacilityInSweden(facility) ? lookupCustomer(ssn, facility.id) : validateSSN(ssn, facility.id, getSsnType(facility));

const validate = (
  data: CustomerRegistrationData,
  ask: () => Promise<unknown>,
  setFieldError: SetFieldError,
  t: Translate,
) =>
  actions.VALIDATE_CUSTOMER.runLatest(async () => {
    try {
      await ask();
      return data;
    } catch (error) {
      reportFieldErrors(error, setFieldError, t);
      throw error;
    }
  });

export const validateCustomer = (data: CustomerRegistrationData, setFieldError: SetFieldError, t: Translate) =>
  validate(data, () => CustomersService.validateCustomer(data), setFieldError, t);

export const validateExistingCustomer = (
  data: CustomerRegistrationData,
  customerId: number,
  setFieldError: SetFieldError,
  t: Translate,
) => validate(data, () => CustomersService.validateExistingCustomer(data, customerId), setFieldError, t);

export const getPersonalDataConsentTypes = (businessUnitId: number) =>
  actions.GET_PERSONAL_DATA_CONSENT.runLatest(() => ConsentTypesService.getConsentTypes(businessUnitId));

export const createCustomerAccount = (data: CustomerRegistrationData, createdFor: actions.CreatedFor = 'confirm') =>
  actions.CREATE_CUSTOMER.run(async () => ({
    createdCustomer: await CustomersService.createCustomer(data),
    createdFor,
  }));

const waitsForSignature = ({ signed, documentUrl }: SignatureCase) => !signed && Boolean(documentUrl);

const findDocumentOfOrder = async (customerId: number, orderId: number) => {
  const cases = await CustomersService.getSignatureCasesForCustomer(customerId);
  return cases.find((signatureCase) => signatureCase.order?.id === orderId && waitsForSignature(signatureCase));
};

const prepareDocument = async (
  customerId: number,
  { id, customer, subscriptionItems }: Order,
  checkSession: () => void,
) => {
  if (!customer) await OrdersService.updateOrderCustomer(id, customerId);
  checkSession();
  const existing = await findDocumentOfOrder(customerId, id);
  if (existing) return existing.documentUrl;
  checkSession();
  const created = await Promise.all(
    subscriptionItems.map((item) => CustomersService.createSignatureCaseForSubscription(customerId, item.id)),
  );
  return created.find(waitsForSignature)?.documentUrl ?? null;
};

/** Gives the address of the document to sign; null when there is none, or when it could not be had. */
export const createSignatureCasesForOrder =
  (customerId: number, order: Order, showsLoading = true): AppThunk<Promise<string | null>> =>
  async (dispatch, getState) => {
    const prepare = () => prepareDocument(customerId, order, keepToSession(getState));
    return (await dispatch(actions.CREATE_SIGNATURE_CASES_FOR_ORDER.run(prepare, showsLoading))).result ?? null;
  };

export const updateSignatureSignStatusForOrder = (customerId: number, orderId: number) =>
  actions.UPDATE_SIGNATURE_CASES_STATUS_FOR_ORDER.run(async () =>
    (await findDocumentOfOrder(customerId, orderId))
      ? actions.SignatureCaseStatus.UPDATED_NEED_TO_SIGN
      : actions.SignatureCaseStatus.UPDATED_ALREADY_SIGNED,
  );

/** A failed check counts as no consent: the member is then asked for the bank details. */
export const checkForExistingPBSConsents = (
  customerId: number,
  companyId: number,
  report: (hasConsent: boolean) => void,
) =>
  actions.CHECK_FOR_EXISTING_PBS_CONSENT.run(async () => {
    let hasConsent = false;
    try {
      const consents = await PaymentService.getDirectDebitForDKConsentsForCustomer(customerId);
      hasConsent = consents.some(({ company }) => company?.id === companyId);
    } finally {
      report(hasConsent);
    }
  });

export const generateSubscriptionSignLinkForMySubscriptions = (customerId: number, subscriptionId: number) =>
  actions.GENERATE_SUBSCRIPTION_SIGN_LINK_FOR_MY_SUBSCRIPTIONS.run(async () => {
    const cases = await CustomersService.getSignatureCasesForCustomer(customerId);
    return cases.find(({ subscription, documentUrl }) => subscription === subscriptionId && documentUrl) ?? null;
  });
