import { is24HourClock } from '@/platform/languages';
import { ApiError } from '../../api/ApiError';
import { AppsService } from '../../api/AppsService';
import { BookingsApi } from '../../api/BookingsService';
import { CompaniesService } from '../../api/CompaniesService';
import { CustomersApi } from '../../api/CustomersService';
import { storedLoginProvider, vyrAuthDataManager } from '../../api/login';
import { MessagesService } from '../../api/MessagesService';
import { getItem, removeItem, setItem } from '../../api/plainItems';
import {
  cachedProviderCodeManager,
  parseStored,
  vyrAppDataManager,
  vyrOrderDataManager,
} from '../../api/storedRecords';
import { VyrZorvatService } from '../../api/VyrZorvatService';
import { HTTP_RESPONSE_TIMEOUT, PREFERRED_FACILITIES_KEY, PREFERRED_REGION_KEY } from '../../config/constants';
import { Feature, feature } from '../../config/features';
import { INDIVIDUAL_API3_URL, INDIVIDUAL_APP, INDIVIDUAL_APP_ID } from '../../config/settings';
import type { AppData } from '../../models/AppData';
import type { BusinessUnit, Named } from '../../models/records';
import { VyrAppInfo } from '../../models/VyrAppInfo';
import { setAnalyticsUserId } from '../../util/analytics';
import { CustomError, getErrorMessage } from '../../util/errors';
import { isRecord } from '../../util/isRecord';
import { logProblem } from '../../util/log';
import { TokenStatus } from '../auth/reducer';
import { watchSession } from '../operation';
import type { AppThunk } from '../types';
import * as actions from './actions';
import { isCurrentInstallation } from './reducer';

/** Turns a code into the installation's address and app id. */
const findInstallation = async (providerCode: string) => {
  const appInfo = new VyrAppInfo().useAppUrlRestModelToPopulateValues(await VyrZorvatService.getAppUrl(providerCode));
  const found = appInfo.toAppData();
  if (!found) throw new CustomError('CUSTOM_INCORRECT_PROVIDER_CODE');
  return found;
};

export const fetchAppData = async (api3Url: string, appId: number, noCache = false) => {
  const answer = await AppsService.getAppInfo(api3Url, appId, noCache);
  const appData = new VyrAppInfo().useAppInfoRestModelToPopulateValues(answer).setAddress(api3Url, appId).toAppData();
  if (!appData) throw new Error('The installation has no address');
  // It takes the place of what is stored, and without a facility nobody gets on.
  if (appData.businessUnits.length === 0) throw new Error('The installation did not describe itself');
  return appData;
};

export const fetchLinkedInstallation = async (providerCode: string) => {
  const { api3Url, appId } = await findInstallation(providerCode);
  return fetchAppData(api3Url, appId);
};

const forgetPreferences = async () => {
  await removeItem(PREFERRED_REGION_KEY);
  await removeItem(PREFERRED_FACILITIES_KEY);
};

/** The token is for the club that issued it. The cart's number means another cart elsewhere, perhaps a stranger's. */
const forgetMember = async () => {
  await vyrAuthDataManager.clear();
  await vyrOrderDataManager.clear();
};

/** For the next start. With a code, what another club has left on the device goes. */
export const keepInstallation = async (appData: AppData, providerCode: string) => {
  if (providerCode) {
    await forgetMember();
    await forgetPreferences();
  }
  await vyrAppDataManager.setAppData(appData);
  await cachedProviderCodeManager.setProviderCode(providerCode);
};

/** For this run. What another club has left in the store goes. */
export const enterInstallation =
  (appData: AppData, providerCode: string): AppThunk =>
  (dispatch) => {
    dispatch(actions.CHANGE_PROVIDER());
    dispatch(actions.GLOBAL_GET_APP_URL_FROM_ZORVAT_SUCCESS(appData));
    dispatch(actions.setProviderCode(providerCode));
  };

/** By code in a generic build, by the fixed address and app id in a build that is bound to one installation. */
export const getAppUrlFromZorvat =
  (providerCode = '', fixedApi3Url?: string, fixedAppId?: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.GET_APP_URL_FROM_ZORVAT());
    try {
      const { api3Url, appId } = providerCode
        ? await findInstallation(providerCode)
        : { api3Url: fixedApi3Url, appId: fixedAppId };
      if (!api3Url || !appId) throw new Error('No installation is set for this build');
      const appData = await fetchAppData(api3Url, appId);
      await keepInstallation(appData, providerCode);
      dispatch(enterInstallation(appData, providerCode));
    } catch (error) {
      dispatch(actions.GET_APP_URL_FROM_ZORVAT_FAILED(getErrorMessage(error)));
    }
  };

/** A phone may be full. */
const saveAppData = (appData: AppData) =>
  vyrAppDataManager.setAppData(appData).catch((error: unknown) => logProblem('Failed saving app data due to:', error));

export const retrieveAppInfoFromAsyncStore = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(actions.RETRIEVE_APP_INFO_FROM_ASYNC_STORE());
  try {
    const stored = await vyrAppDataManager.getAppData();
    const found = stored && new VyrAppInfo().useAppDataToPopulateValues(stored).toAppData();
    if (!found) {
      // A phone's key store outlives the app: after a reinstallation the login in it is nobody's.
      await forgetMember();
      throw new Error('No installation is stored');
    }
    const appData = INDIVIDUAL_APP ? { ...found, api3Url: INDIVIDUAL_API3_URL, appId: INDIVIDUAL_APP_ID } : found;
    if (appData.api3Url !== found.api3Url) {
      await vyrOrderDataManager.clear(); // another club may have been there, where the number was another cart's
      await saveAppData(appData); // the member's picture is addressed from it, and its address tells his token
    }
    const facilities = parseStored(await getItem(PREFERRED_FACILITIES_KEY)) as BusinessUnit[] | null;
    if (Array.isArray(facilities)) dispatch(actions.setPreferredBusinessUnits(facilities));
    const region = parseStored(await getItem(PREFERRED_REGION_KEY)) as Named | null;
    if (isRecord(region)) dispatch(actions.setPreferredRegion(region));
    dispatch(actions.GLOBAL_RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS(appData));
  } catch {
    dispatch(actions.RETRIEVE_APP_INFO_FROM_ASYNC_STORE_FAILED());
  }
};

export const refreshAppInfo =
  (api3Url: string, appId: number, isSilent = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(actions.REFRESH_APP_INFO(isSilent));
    try {
      const appData = await fetchAppData(api3Url, appId, true);
      if (!isCurrentInstallation(getState().app, api3Url, appId))
        throw new Error('Another installation came meanwhile');
      void saveAppData(appData);
      dispatch(actions.GLOBAL_REFRESH_APP_INFO_SUCCESS({ ...appData, doNotUpdateRefreshingState: isSilent }));
    } catch {
      dispatch(actions.REFRESH_APP_INFO_FAILED(isSilent));
    }
  };

export const clearAppInfo = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(actions.CLEAR_APP_INFO());
  await vyrAppDataManager.clear();
  await forgetPreferences();
  dispatch(actions.CLEAR_APP_INFO_SUCCESS());
};

/** The member's own facility and region become the preferred ones while nothing else was chosen. */
const preferOwnFacility =
  (unitId: number | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { app, businessUnits } = getState();
    const unit = businessUnits.businessUnits?.find(({ id }) => id === unitId);
    if (!unit) return;
    if (feature(Feature.SHOW_LOCAL_GLOBAL).enabled && !app.preferredBusinessUnits?.length) {
      dispatch(actions.setPreferredBusinessUnits([unit]));
      await setItem(PREFERRED_FACILITIES_KEY, JSON.stringify([unit]));
    }
    if (!app.preferredRegion && unit.region) {
      dispatch(actions.setPreferredRegion(unit.region));
      await setItem(PREFERRED_REGION_KEY, JSON.stringify(unit.region));
    }
  };

const customers = new CustomersApi(storedLoginProvider);
const bookings = new BookingsApi(storedLoginProvider);

const fetchInitialData = async (customerId: number) => {
  const [customer, groupActivityBookings, serviceBookings] = await Promise.all([
    customers.getCustomer(customerId),
    customers.getGroupActivityBookings(customerId),
    bookings.getServiceBookings(customerId),
  ]);
  const defaultBusinessUnitId = customer.businessUnit?.id ?? null;
  return { defaultBusinessUnitId, groupActivityBookings, serviceBookings, customer };
};

/** A stored login leads to the login page only when a second try fails, too. But until then nothing shows but the loader,
 * and nobody looks at that for longer than a silent club is given for one answer. */
const tryTwice = async <Result>(load: () => Promise<Result>) => {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      isOver = true;
      reject(new ApiError('The club did not answer in time', 'unanswered'));
    }, HTTP_RESPONSE_TIMEOUT);
  });
  const loadAgain = (error: unknown) => (isOver ? Promise.reject(error) : load());
  return Promise.race([load().catch(loadAgain), patience]).finally(() => clearTimeout(timer));
};

export const loadInitialData =
  (customerId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isStored = getState().auth.tokenStatus === TokenStatus.FOUND;
    const load = () => fetchInitialData(customerId);
    await dispatch(actions.GLOBAL_LOAD_INITIAL_DATA.run(() => (isStored ? tryTwice(load) : load())));
    const { customer, app } = getState();
    if (app.loadedInitialDataStatus === 'success') {
      await dispatch(preferOwnFacility(customer.customerProfile?.businessUnit?.id ?? null));
    }
  };

/** For a stored login that waits on the login page: whoever is there notices nothing, unless the member comes in. */
export const retryStoredLogin =
  (isInFront: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const { waitingCustomerId: customerId } = getState().auth;
    const data = customerId && (await fetchInitialData(customerId).catch(() => null)); // the next try follows
    if (!data || !isInFront() || !isSameSession() || getState().auth.waitingCustomerId !== customerId) return;
    dispatch(actions.GLOBAL_LOAD_INITIAL_DATA.succeeded(data));
    await dispatch(preferOwnFacility(data.defaultBusinessUnitId));
  };

export const loadBookingTerms = () =>
  actions.LOAD_BOOKING_TERMS.run(async () => {
    const [message] = await MessagesService.getMessage('bookingTerms');
    return message?.body || null;
  });

export const changeProvider =
  (appData: AppData, providerCode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.CHANGE_PROVIDER());
    try {
      await vyrAppDataManager.clear();
      await keepInstallation(appData, providerCode);
      await setAnalyticsUserId(null);
      dispatch(actions.setProviderCode(providerCode));
      dispatch(actions.CHANGE_PROVIDER_SUCCESS());
    } catch (error) {
      logProblem('Changing the installation failed:', error);
      dispatch(actions.CHANGE_PROVIDER_FAILED());
    }
  };

export const set24HourFormatStatus = (): AppThunk<Promise<void>> => async (dispatch) => {
  const is24Hour = await is24HourClock().catch(() => false);
  dispatch(actions.SET_24HOUR_FORMAT_STATUS(is24Hour));
};

export const loadCompanies = () => actions.LOAD_COMPANIES.run(() => CompaniesService.getCompanies());

export const loadProviderCode = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    dispatch(actions.LOAD_PROVIDER_CODE(await cachedProviderCodeManager.getProviderCode()));
  } catch (error) {
    logProblem('Reading the installation code failed:', error);
  }
};
