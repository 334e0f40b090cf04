import { CustomersService } from '@/foundation/api/CustomersService';
import { vyrAuthDataManager } from '@/foundation/api/login';
import { recoverLostResponse } from '@/foundation/api/lostResponses';
import { vyrAppDataManager } from '@/foundation/api/storedRecords';
import { addQuery, joinUrl, path } from '@/foundation/api/urls';
import type { CustomerProfile, Day, OwnDefinedParameterValue, Period } from '@/foundation/models/records';
import { createSessionCheck } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { getCurrentYear, getEarlyYear } from '@/foundation/util/dates';
import {
  getFormatedMonthlyGraphData,
  getFormatedWeeklyGraphData,
  getFormatedWorkoutSummary,
  getFormatedYearlyGraphData,
  getStatisticsDateTimes,
} from '@/foundation/util/statistics';
import * as actions from './actions';

/** Returns the profile image with its URL, or null if there is none. The URL contains the access token, because
 * requests for images have no authorization header. */
const findProfileImage = async ({ id, profileImage }: CustomerProfile) => {
  const appData = await vyrAppDataManager.getAppData();
  const token = await vyrAuthDataManager.getAccessToken();
  if (!appData?.api3Url || !id || !profileImage?.id || !token) return null;
  const url = joinUrl(appData.api3Url, path`/customers/${id}/profileimages/${profileImage.id}`);
  return { id: profileImage.id, imageUrl: addQuery(url, { access_token: token }) };
};

/** Fetches the member's profile. If the profile in the store changes meanwhile, for example because the member saves
 * something, the response may be outdated, so the profile is fetched again. */
const fetchCurrentProfile =
  (customerId: number): AppThunk<Promise<actions.MemberProfile>> =>
  async (dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    const profileBefore = getState().customer.customerProfile;
    const customer = await CustomersService.getCustomer(customerId);
    const profile = { ...customer, profileImage: await findProfileImage(customer) };
    if (!isSameSession()) return profile; // after a logout, the store ignores it
    const isOutdated = getState().customer.customerProfile !== profileBefore;
    return isOutdated ? dispatch(fetchCurrentProfile(customerId)) : profile;
  };

export const fetchCustomerProfile = (customerId: number) =>
  actions.GET_CUSTOMER_PROFILE.runLatest(fetchCurrentProfile(customerId));

/** Fetches the number of visits in each month, from the start of `firstYear` until today. */
const fetchWorkoutSummaries = (customerId: number, firstYear: number) =>
  CustomersService.getCustomerWorkoutsSummary(customerId, firstYear, getCurrentYear());

type FetchStatistics = (customerId: number, memberJoinDate: Day) => Promise<actions.StatisticsData>;
const fetchStatisticsBy: Record<actions.StatisticsFilter, FetchStatistics> = {
  weeks: async (customerId) => {
    const { start, end } = getStatisticsDateTimes('weeks');
    return getFormatedWeeklyGraphData(await CustomersService.getCustomerWorkouts(customerId, start, end));
  },
  months: async (customerId) => getFormatedMonthlyGraphData(await fetchWorkoutSummaries(customerId, getCurrentYear())),
  years: async (customerId, memberJoinDate) =>
    getFormatedYearlyGraphData(await fetchWorkoutSummaries(customerId, getEarlyYear(memberJoinDate))),
};

/** Loads the statistics of the member's visits. The join date only matters for the filter "years". */
export const fetchCustomerWorkouts = (
  customerId: number,
  { memberJoinDate }: Pick<CustomerProfile, 'memberJoinDate'>,
  filter: actions.StatisticsFilter = 'weeks',
) => actions.GET_CUSTOMER_WORKOUTS.runLatest(() => fetchStatisticsBy[filter](customerId, memberJoinDate), filter);

export const fetchCustomerWorkoutsSummary = (customerId: number) =>
  actions.GET_CUSTOMER_WORKOUTS_SUMMARY.run(async () => {
    const [thisYear] = await fetchWorkoutSummaries(customerId, getCurrentYear());
    if (!thisYear) throw new Error('The server returned no workout summary for this year');
    return getFormatedWorkoutSummary(thisYear);
  });

export const getCustomerValueCards = (customerId: number) =>
  actions.GET_CUSTOMER_VALUE_CARDS.runLatest(() => CustomersService.getCustomerValueCards(customerId));

export const getCustomerSubscriptions = (customerId: number) =>
  actions.GET_CUSTOMER_SUBSCRIPTIONS.runLatest(() => CustomersService.getCustomerSubscriptions(customerId));

export const getCustomerTypes = () => actions.GET_CUSTOMER_TYPES.run(() => CustomersService.getCustomerTypes());

/** Loads the member's consents for card payments and direct debit. `includeNorwegian` and `includeDanish` can be false
 * at clubs that don't use these kinds of direct debit. */
export const getPaymentDetailsForCustomer = (customerId: number, includeNorwegian = true, includeDanish = true) =>
  actions.GET_PAYMENT_DETAILS_FOR_CUSTOMER.runLatest(async () => {
    const [autogiroConsents, avtalegiroConsents, pbsConsents, cardConsents] = await Promise.all([
      CustomersService.getSwedishDirectDebitConsentsForCustomer(customerId),
      includeNorwegian ? CustomersService.getNorwegianDirectDebitConsentsForCustomer(customerId) : [],
      includeDanish ? CustomersService.getDanishDirectDebitConsentsForCustomer(customerId) : [],
      CustomersService.getCardConsentsForCustomer(customerId),
    ]);
    return { autogiroConsents, avtalegiroConsents, pbsConsents, cardConsents };
  });

export const getCustomerInvoices = (customerId: number, period: Period) =>
  actions.GET_CUSTOMER_INVOICES.runLatest(() => CustomersService.getCustomerInvoices(customerId, period));

export const getCustomerReceipts = (customerId: number, period: Period) =>
  actions.GET_CUSTOMER_RECEIPTS.runLatest(() => CustomersService.getCustomerReceipts(customerId, period));

export const getCustomerDevices = (customerId: number) =>
  actions.GET_CUSTOMER_DEVICES.run(() => CustomersService.getCustomerDevices(customerId));

export const getEventOffersCustomers = (customerId: number) =>
  actions.GET_CUSTOMER_EVENT_OFFERS.run(() => CustomersService.getEventCustomersEventOffers(customerId));

/** Returns whether the member's account has been deleted. The server then still has the profile, but without a name. */
const isDeleted = async (customerId: number) => {
  const { firstName, lastName } = await CustomersService.getCustomer(customerId);
  return !firstName && !lastName;
};

export const deleteCustomerWithGivenId = (customerId: number) =>
  actions.DELETE_CUSTOMER_WITH_GIVEN_ID.run(async () => {
    await recoverLostResponse<unknown>(CustomersService.deleteCustomerWithGivenId(customerId), () =>
      isDeleted(customerId),
    );
  });

/** Loads the member's answers to the club's questions, which the server calls "own defined parameters". */
export const getOwnDefinedParameterValues = (customerId: number) =>
  actions.GET_OWN_DEFINED_PARAMETER_VALUES.runLatest(() => CustomersService.getOwnDefinedParameterValues(customerId));

type Answer = OwnDefinedParameterValue['value'];

/** Saves the member's first answer to a question. `parameterId` is the id of the question. */
export const createANewOwnDefinedParameterValue = (customerId: number, parameterId: number, value: Answer) =>
  actions.CREATE_A_NEW_OWN_DEFINED_PARAMETER_VALUE.run(() =>
    CustomersService.createANewOwnDefinedParameterValue(customerId, parameterId, value),
  );

/** Changes an answer. `valueId` is the id of the stored answer, and `parameterId` the id of the question. */
export const updateOwnDefinedParameterValue = (
  customerId: number,
  valueId: number,
  parameterId: number,
  value: Answer,
) =>
  actions.UPDATE_OWN_DEFINED_PARAMETER_VALUE.run(() =>
    CustomersService.updateOwnDefinedParameterValue(customerId, valueId, parameterId, value),
  );
