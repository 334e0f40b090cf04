/*
 * Reads and changes what the server keeps about a customer, such as the profile, bookings,
 * workouts, value cards, consents and devices. Methods for an existing customer build a path from
 * the customer's id, send it with a `WithAuth` request and pass the pending response to one of the
 * extract helpers, which suits a list, a single record or plain response data. Methods that need
 * no existing customer use the plain requests, without a token. The class keeps no data between
 * calls.
 */
import type {
  AutogiroConsent,
  AvtalegiroConsent,
  CardConsent,
  CustomerDevice,
  CustomerProfile,
  CustomerRegistrationData,
  CustomerSubscription,
  CustomerUpdate,
  CustomerValueCard,
  EventOffer,
  GroupActivityBooking,
  Invoice,
  Named,
  OwnDefinedParameterValue,
  PbsDirectDebitConsent,
  Period,
  PersonLookupResult,
  ReceiptData,
  SignatureCase,
  Workout,
  WorkoutYear,
} from '../models/records';
import { extractDataFromResponse, extractList, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path, periodQuery } from './urls';
import { unnamedRecord, withListDefaults } from './withDefaults';

/**
 * Taken from the record type, so that a change to the booking types there reaches
 * `cancelGroupActivityBooking` too.
 */
type BookingType = GroupActivityBooking['type'];
type ParameterAnswer = OwnDefinedParameterValue['value'];
/**
 * A device that has not been stored yet: the caller can't give it an `id` or a
 * `lastBecamePrimary`.
 */
type NewDevice = Omit<CustomerDevice, 'id' | 'lastBecamePrimary'>;

export class CustomersApi extends MemberApiService {
  getCustomer = (customerId: number) =>
    extractRecord(this.getWithAuth<CustomerProfile>(path`/customers/${customerId}`), 'id');

  /**
   * Sends a single field through `updateCustomer`. That field is declared further down, which
   * works because it is looked up when this function is called, not when the instance is
   * constructed.
   */
  updateAcceptBookingTerms = (customerId: number, acceptedBookingTerms: boolean) =>
    this.updateCustomer({ acceptedBookingTerms }, customerId);

  /**
   * The customer is part of the path, but the activity goes into the third argument. The
   * `undefined` only holds the place of the second one.
   */
  bookGroupActivity = (customerId: number, groupActivity: number, allowWaitingList: boolean) =>
    extractRecord(
      this.postWithAuth<GroupActivityBooking>(path`/customers/${customerId}/bookings/groupactivities`, undefined, {
        groupActivity,
        allowWaitingList,
      }),
    );

  /**
   * `BookingsApi` reuses this very function, so a change to the path or the defaults affects both
   * services.
   */
  getGroupActivityBookings = (customerId: number) =>
    withListDefaults(
      extractList(this.getWithAuth<GroupActivityBooking[]>(path`/customers/${customerId}/bookings/groupactivities`)),
      { groupActivity: unnamedRecord },
    );

  /**
   * Unlike the list above, a booking that is fetched alone gets no default for `groupActivity`.
   */
  getGroupActivityBooking = (customerId: number, bookingId: number) =>
    extractRecord(
      this.getWithAuth<GroupActivityBooking>(path`/customers/${customerId}/bookings/groupactivities/${bookingId}`),
    );

  /**
   * `tryToRefund` is passed on only if it is true: false becomes undefined, so the request never
   * carries an explicit false. A `bookingType` of null is passed on as it is.
   */
  cancelGroupActivityBooking = (
    customerId: number,
    bookingId: number,
    bookingType: BookingType | null,
    tryToRefund = false,
  ) =>
    extractDataFromResponse(
      this.deleteWithAuth(path`/customers/${customerId}/bookings/groupactivities/${bookingId}`, {
        bookingType,
        tryToRefund: tryToRefund || undefined,
      }),
    );

  /**
   * The bounds are whole years as numbers, for example 2021 and 2023, whereas
   * `getCustomerWorkouts` takes strings.
   */
  getCustomerWorkoutsSummary = (customerId: number, startYear: number, endYear: number) =>
    extractList(
      this.getWithAuth<WorkoutYear[]>(path`/customers/${customerId}/workoutssummary`, periodQuery(startYear, endYear)),
    );

  getCustomerWorkouts = (customerId: number, start: string, end: string) =>
    extractList(this.getWithAuth<Workout[]>(path`/customers/${customerId}/workouts`, periodQuery(start, end)));

  getCustomerValueCards = (customerId: number) =>
    extractList(this.getWithAuth<CustomerValueCard[]>(path`/customers/${customerId}/valuecards`));

  getCustomerSubscriptions = (customerId: number) =>
    extractList(this.getWithAuth<CustomerSubscription[]>(path`/customers/${customerId}/subscriptions`));

  getCustomerTypes = () => extractList(this.get<Named[]>('/customertypes'));

  /**
   * Works before anybody is logged in, since no token is sent. `maskOutput` is fixed to true, so a
   * caller can't ask for unmasked output.
   */
  lookupCustomer = (ssn: string, businessUnit: number) =>
    extractRecord(this.get<PersonLookupResult>('/services/personlookup', { ssn, businessUnit, maskOutput: true }));

  /**
   * Accepts incomplete data, so a registration can be checked before all its fields are filled in.
   * There is no customer id yet, hence no token.
   */
  validateCustomer = (data: Partial<CustomerRegistrationData>) =>
    extractDataFromResponse(this.post('/services/validate/customers', undefined, data));

  /**
   * The counterpart of `validateCustomer` for a stored customer: it needs the token, and the id in
   * the path.
   */
  validateExistingCustomer = (data: CustomerUpdate, customerId: number) =>
    extractDataFromResponse(this.putWithAuth(path`/services/validate/customers/${customerId}`, undefined, data));

  createCustomer = (data: CustomerRegistrationData) =>
    extractRecord(this.post<CustomerProfile>('/customers', undefined, data));

  /**
   * Takes the changes first and the id second, the reverse of most methods here. `changes` may
   * hold a single field, as in `updateAcceptBookingTerms`.
   */
  updateCustomer = (changes: CustomerUpdate, customerId: number) =>
    extractDataFromResponse(this.putWithAuth<CustomerProfile>(path`/customers/${customerId}`, undefined, changes));

  /**
   * The only read in this class that sets `noCache`. The answers can be changed by the two methods
   * below.
   */
  getOwnDefinedParameterValues = (customerId: number) =>
    extractList(
      this.getWithAuth<OwnDefinedParameterValue[]>(
        path`/customers/${customerId}/owndefinedparametervalues`,
        undefined,
        { noCache: true },
      ),
    );

  /**
   * `parameter` is the id of the question being answered. The stored answer is a record of its
   * own, with another id, which `updateOwnDefinedParameterValue` needs.
   */
  createANewOwnDefinedParameterValue = (customerId: number, parameter: number, value: ParameterAnswer) =>
    extractRecord(
      this.postWithAuth<OwnDefinedParameterValue>(path`/customers/${customerId}/owndefinedparametervalues`, undefined, {
        parameter,
        value,
      }),
    );

  /**
   * Needs both ids. To change answer 31 to parameter 4 for customer 7, the path ends with
   * `/customers/7/owndefinedparametervalues/31`, and the data holds `parameter: 4` with the new
   * value.
   */
  updateOwnDefinedParameterValue = (
    customerId: number,
    parameterValueId: number,
    parameter: number,
    value: ParameterAnswer,
  ) =>
    extractRecord(
      this.putWithAuth<OwnDefinedParameterValue>(
        path`/customers/${customerId}/owndefinedparametervalues/${parameterValueId}`,
        undefined,
        { parameter, value },
      ),
    );

  createSignatureCaseForSubscription = (customerId: number, subscriptionBooking: number) =>
    extractRecord(
      this.postWithAuth<SignatureCase>(path`/customers/${customerId}/signaturecases`, undefined, {
        subscriptionBooking,
      }),
    );

  getSignatureCasesForCustomer = (customerId: number) =>
    extractList(this.getWithAuth<SignatureCase[]>(path`/customers/${customerId}/signaturecases`));

  getNorwegianDirectDebitConsent = (customerId: number, consentId: number) =>
    extractRecord(
      this.getWithAuth<AvtalegiroConsent>(path`/customers/${customerId}/consents/nodirectdebits/${consentId}`),
    );

  /**
   * The new consent is tied to a company, whose id goes into the data. To read it again,
   * `getNorwegianDirectDebitConsent` needs the id of the consent, not of the company.
   */
  createNorwegianDirectDebitConsent = (customerId: number, company: number) =>
    extractRecord(
      this.postWithAuth<AvtalegiroConsent>(path`/customers/${customerId}/consents/nodirectdebits`, undefined, {
        company,
      }),
    );

  /**
   * The only consent list here with defaults: they cover `bankAccount` and its three fields, which
   * the other consent lists don't set.
   */
  getSwedishDirectDebitConsentsForCustomer = (customerId: number) =>
    withListDefaults(
      extractList(this.getWithAuth<AutogiroConsent[]>(path`/customers/${customerId}/consents/sedirectdebits`)),
      {
        bankAccount: { clearingNumber: '', accountNumber: '', bankName: '' },
      },
    );

  getNorwegianDirectDebitConsentsForCustomer = (customerId: number) =>
    extractList(this.getWithAuth<AvtalegiroConsent[]>(path`/customers/${customerId}/consents/nodirectdebits`));

  getDanishDirectDebitConsentsForCustomer = (customerId: number) =>
    extractList(this.getWithAuth<PbsDirectDebitConsent[]>(path`/customers/${customerId}/consents/dkdirectdebits`));

  getCardConsentsForCustomer = (customerId: number) =>
    extractList(this.getWithAuth<CardConsent[]>(path`/customers/${customerId}/consents/cards`));

  /**
   * Only the fields to be changed need to be in `changes`. The consent is chosen by the path.
   */
  updateExistingSwedishDirectDebitConsent = (
    customerId: number,
    consentId: number,
    changes: Partial<AutogiroConsent>,
  ) =>
    extractRecord(
      this.putWithAuth<AutogiroConsent>(
        path`/customers/${customerId}/consents/sedirectdebits/${consentId}`,
        undefined,
        changes,
      ),
    );

  deleteCustomerWithGivenId = (customerId: number) =>
    extractDataFromResponse(this.deleteWithAuth(path`/customers/${customerId}`));

  /**
   * The period is taken apart in the parameter list, so it is required: a call with undefined
   * throws before any request is sent.
   */
  getCustomerInvoices = (customerId: number, { start, end }: Period) =>
    extractList(this.getWithAuth<Invoice[]>(path`/customers/${customerId}/invoices`, periodQuery(start, end)));

  getCustomerReceipts = (customerId: number, { start, end }: Period) =>
    extractList(this.getWithAuth<ReceiptData[]>(path`/customers/${customerId}/receipts`, periodQuery(start, end)));

  getCustomerSpecificValueCard = (customerId: number, valueCardId: number) =>
    extractRecord(this.getWithAuth<CustomerValueCard>(path`/customers/${customerId}/valuecards/${valueCardId}`));

  getCustomerDevices = (customerId: number) =>
    extractList(this.getWithAuth<CustomerDevice[]>(path`/customers/${customerId}/devices`));

  /**
   * `device` is spread after `customer`, so a field of the same name in it would take precedence
   * in the data. The path uses the argument in either case.
   */
  addCustomerDevice = (customer: number, device: NewDevice) =>
    extractRecord(
      this.postWithAuth<CustomerDevice>(path`/customers/${customer}/devices`, undefined, { customer, ...device }),
    );

  /**
   * The path alone says what to do, so no data is sent. The result is the response's data, not a
   * device record.
   */
  setPrimaryDevice = (customerId: number, deviceId: number) =>
    extractDataFromResponse(this.postWithAuth(path`/customers/${customerId}/devices/${deviceId}/primary`));

  getEventCustomersEventOffers = (customerId: number) =>
    extractList(this.getWithAuth<EventOffer[]>(path`/customers/${customerId}/offers/events`));
}

/**
 * The one shared instance. `BookingsApi` reads a function from it during its own construction.
 */
export const CustomersService = new CustomersApi();
