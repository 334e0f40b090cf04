import { CustomersService } from '@/foundation/api/CustomersService';
import { vyrAuthDataManager } from '@/foundation/api/login';
import { orFindMade } from '@/foundation/api/lostResponses';
import { vyrAppDataManager } from '@/foundation/api/storedRecords';
import { addQuery, joinAddress, path } from '@/foundation/api/urls';
import type { CustomerProfile, Day, OwnDefinedParameterValue, Period } from '@/foundation/models/records';
import { watchSession } from '@/foundation/store/operation';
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

/** An image cannot be asked for with a header, so its address carries the token. */
const findProfileImage = async ({ id, profileImage }: CustomerProfile) => {
  const appData = await vyrAppDataManager.getAppData();
  const token = await vyrAuthDataManager.getAccessToken();
  if (!appData?.api3Url || !id || !profileImage?.id || !token) return null;
  const address = joinAddress(appData.api3Url, path`/customers/${id}/profileimages/${profileImage.id}`);
  return { id: profileImage.id, imageUrl: addQuery(address, { access_token: token }) };
};

/** What was read while the member saved a change may be from before it: then it is read again. */
const readProfile =
  (customerId: number): AppThunk<Promise<actions.MemberProfile>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const known = getState().customer.customerProfile;
    const customer = await CustomersService.getCustomer(customerId);
    const profile = { ...customer, profileImage: await findProfileImage(customer) };
    const isOutdated = isSameSession() && getState().customer.customerProfile !== known;
    return isOutdated ? dispatch(readProfile(customerId)) : profile;
  };

export const fetchCustomerProfile = (customerId: number) =>
  actions.GET_CUSTOMER_PROFILE.runLatest(readProfile(customerId));

const getSummarySince = (customerId: number, year: number) =>
  CustomersService.getCustomerWorkoutsSummary(customerId, year, getCurrentYear());

type LoadStatistics = (customerId: number, memberJoinDate: Day) => Promise<actions.StatisticsData>;
const loadStatistics: Record<actions.StatisticsFilter, LoadStatistics> = {
  weeks: async (customerId) => {
    const { start, end } = getStatisticsDateTimes('weeks');
    return getFormatedWeeklyGraphData(await CustomersService.getCustomerWorkouts(customerId, start, end));
  },
  months: async (customerId) => getFormatedMonthlyGraphData(await getSummarySince(customerId, getCurrentYear())),
  years: async (customerId, memberJoinDate) =>
    getFormatedYearlyGraphData(await getSummarySince(customerId, getEarlyYear(memberJoinDate))),
};

export const fetchCustomerWorkouts = (
  customerId: number,
  { memberJoinDate }: Pick<CustomerProfile, 'memberJoinDate'>,
  filter: actions.StatisticsFilter = 'weeks',
) => actions.GET_CUSTOMER_WORKOUTS.runLatest(() => loadStatistics[filter](customerId, memberJoinDate), filter);

export const fetchCustomerWorkoutsSummary = (customerId: number) =>
  actions.GET_CUSTOMER_WORKOUTS_SUMMARY.run(async () => {
    const [thisYear] = await getSummarySince(customerId, getCurrentYear());
    if (!thisYear) throw new Error('There is no summary of this year');
    return getFormatedWorkoutSummary(thisYear);
  });

export const getCustomerValueCards = (customerId: number) =>
  actions.GET_CUSTOMER_VALUE_CARDS.runLatest(() => CustomersService.getCustomerValueCards(customerId));

export const getCustomerSubscriptions = (customerId: number) =>
  actions.GET_CUSTOMER_SUBSCRIPTIONS.runLatest(() => CustomersService.getCustomerSubscriptions(customerId));

export const getCustomerTypes = () => actions.GET_CUSTOMER_TYPES.run(() => CustomersService.getCustomerTypes());

export const getPaymentDetailsForCustomer = (customerId: number, withNorwegian = true, withDanish = true) =>
  actions.GET_PAYMENT_DETAILS_FOR_CUSTOMER.runLatest(async () => {
    const [autogiroConsents, avtalegiroConsents, pbsConsents, cardConsents] = await Promise.all([
      CustomersService.getSwedishDirectDebitConsentsForCustomer(customerId),
      withNorwegian ? CustomersService.getNorwegianDirectDebitConsentsForCustomer(customerId) : [],
      withDanish ? CustomersService.getDanishDirectDebitConsentsForCustomer(customerId) : [],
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

/** The club keeps the record of a deleted member, without the name. */
const isDeleted = async (customerId: number) => {
  const { firstName, lastName } = await CustomersService.getCustomer(customerId);
  return !firstName && !lastName;
};

export const deleteCustomerWithGivenId = (customerId: number) =>
  actions.DELETE_CUSTOMER_WITH_GIVEN_ID.run(async () => {
    await orFindMade<unknown>(CustomersService.deleteCustomerWithGivenId(customerId), () => isDeleted(customerId));
  });

export const getOwnDefinedParameterValues = (customerId: number) =>
  actions.GET_OWN_DEFINED_PARAMETER_VALUES.runLatest(() => CustomersService.getOwnDefinedParameterValues(customerId));

type Answer = OwnDefinedParameterValue['value'];

export const createANewOwnDefinedParameterValue = (customerId: number, parameterId: number, value: Answer) =>
  actions.CREATE_A_NEW_OWN_DEFINED_PARAMETER_VALUE.run(() =>
    CustomersService.createANewOwnDefinedParameterValue(customerId, parameterId, value),
  );

export const updateOwnDefinedParameterValue = (
  customerId: number,
  valueId: number,
  parameterId: number,
  value: Answer,
) =>
  actions.UPDATE_OWN_DEFINED_PARAMETER_VALUE.run(() =>
    CustomersService.updateOwnDefinedParameterValue(customerId, valueId, parameterId, value),
  );
