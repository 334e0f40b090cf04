import { is24HourClock } from '@/platform/languages';
import { ApiError } from '../../api/ApiError';
import { AppsService } from '../../api/AppsService';
import { BookingsApi } from '../../api/BookingsService';
import { CompaniesService } from '../../api/CompaniesService';
import { CustomersApi } from '../../api/CustomersService';
import { storedLoginAuthProvider, vyrAuthDataManager } from '../../api/login';
import { MessagesService } from '../../api/MessagesService';
import { getItem, removeItem, setItem } from '../../api/plainItems';
import {
  cachedProviderCodeManager,
  parseStoredJson,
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
import { createSessionCheck } from '../operation';
import type { AppThunk } from '../types';
import * as actions from './actions';
import { isCurrentInstallation } from './reducer';

/** Looks up a club's API URL and app id by its code. The other fields of the result contain only defaults. */
const fetchInstallationAddress = async (providerCode: string) => {
  const appInfo = new VyrAppInfo().useAppUrlRestModelToPopulateValues(await VyrZorvatService.getAppUrl(providerCode));
  const installation = appInfo.toAppData();
  if (!installation) throw new CustomError('CUSTOM_INCORRECT_PROVIDER_CODE');
  return installation;
};

/** Fetches a club's data. Throws if it contains no facility. */
export const fetchAppData = async (api3Url: string, appId: number, { noCache = false } = {}) => {
  const appInfo = await AppsService.getAppInfo(api3Url, appId, noCache);
  const appData = new VyrAppInfo()
    .useAppInfoRestModelToPopulateValues(appInfo)
    .setInstallation(api3Url, appId)
    .toAppData();
  if (!appData) throw new Error('The club has no URL or app id');
  // An incomplete response must not replace the stored data, and the app is unusable without a facility.
  if (appData.businessUnits.length === 0) throw new Error('The club has no facilities');
  return appData;
};

export const fetchInstallationByCode = async (providerCode: string) => {
  const { api3Url, appId } = await fetchInstallationAddress(providerCode);
  return fetchAppData(api3Url, appId);
};

const clearPreferences = async () => {
  await removeItem(PREFERRED_REGION_KEY);
  await removeItem(PREFERRED_FACILITIES_KEY);
};

/** Deletes the stored login and the id of the cart. On another club's server, the login would not work, and the id
 * could belong to a stranger's cart. */
const clearLoginAndCart = async () => {
  await vyrAuthDataManager.clear();
  await vyrOrderDataManager.clear();
};

/** Stores a club's data on the phone, for the next start. If a code is given, the member may have switched to a
 * different club, so the previous club's login, cart and preferences are deleted first. */
export const storeInstallation = async (appData: AppData, providerCode: string) => {
  if (providerCode) {
    await clearLoginAndCart();
    await clearPreferences();
  }
  await vyrAppDataManager.setAppData(appData);
  await cachedProviderCodeManager.setProviderCode(providerCode);
};

/** Resets the store, and makes this club the current one. */
export const activateInstallation =
  (appData: AppData, providerCode: string): AppThunk =>
  (dispatch) => {
    dispatch(actions.CHANGE_PROVIDER());
    dispatch(actions.GLOBAL_GET_APP_URL_FROM_ZORVAT_SUCCESS(appData));
    dispatch(actions.setProviderCode(providerCode));
  };

/** Loads a club's data, stores it and makes the club the current one. The generic app passes the club's code; an app
 * for a single club passes the API's URL and the app id instead. */
export const getAppUrlFromZorvat =
  (providerCode = '', fixedApi3Url?: string, fixedAppId?: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.GET_APP_URL_FROM_ZORVAT());
    try {
      const { api3Url, appId } = providerCode
        ? await fetchInstallationAddress(providerCode)
        : { api3Url: fixedApi3Url, appId: fixedAppId };
      if (!api3Url || !appId) throw new Error('No club is set for this build');
      const appData = await fetchAppData(api3Url, appId);
      await storeInstallation(appData, providerCode);
      dispatch(activateInstallation(appData, providerCode));
    } catch (error) {
      dispatch(actions.GET_APP_URL_FROM_ZORVAT_FAILED(getErrorMessage(error)));
    }
  };

/** Only logs a failure, because the phone may be full. */
const saveAppData = (appData: AppData) =>
  vyrAppDataManager
    .setAppData(appData)
    .catch((error: unknown) => logProblem('The app data could not be stored:', error));

const restorePreferences = (): AppThunk<Promise<void>> => async (dispatch) => {
  const facilities = parseStoredJson(await getItem(PREFERRED_FACILITIES_KEY)) as BusinessUnit[] | null;
  if (Array.isArray(facilities)) dispatch(actions.setPreferredBusinessUnits(facilities));
  const region = parseStoredJson(await getItem(PREFERRED_REGION_KEY)) as Named | null;
  if (isRecord(region)) dispatch(actions.setPreferredRegion(region));
};

/** Reads the club's data and the preferences that are stored on the phone. If the club's data is missing or unusable,
 * `appDataStatus` becomes `NOT_FOUND`. */
export const retrieveAppInfoFromAsyncStore = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(actions.RETRIEVE_APP_INFO_FROM_ASYNC_STORE());
  try {
    const stored = await vyrAppDataManager.getAppData();
    const storedAppData = stored && new VyrAppInfo().useAppDataToPopulateValues(stored).toAppData();
    if (!storedAppData) {
      // An iPhone's secure storage survives when the app is uninstalled, so it may still contain an old login.
      await clearLoginAndCart();
      throw new Error('No club is stored'); // caught below
    }
    // An app for a single club uses its own URL and id, because a new version of the app may use another server.
    const appData = INDIVIDUAL_APP
      ? { ...storedAppData, api3Url: INDIVIDUAL_API3_URL, appId: INDIVIDUAL_APP_ID }
      : storedAppData;
    if (appData.api3Url !== storedAppData.api3Url) {
      await vyrOrderDataManager.clear(); // on another server, the id may belong to another cart
      await saveAppData(appData); // profile images are requested from the stored URL, with the member's token
    }
    await dispatch(restorePreferences());
    dispatch(actions.GLOBAL_RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS(appData));
  } catch {
    dispatch(actions.RETRIEVE_APP_INFO_FROM_ASYNC_STORE_FAILED());
  }
};

/** Loads the current club's data again, and stores it. A failure changes nothing. With `isSilent`, pages don't show
 * that a refresh is running. */
export const refreshAppInfo =
  (api3Url: string, appId: number, isSilent = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(actions.REFRESH_APP_INFO(isSilent));
    try {
      const appData = await fetchAppData(api3Url, appId, { noCache: true });
      // Caught below. The data of a previous club must not be stored.
      if (!isCurrentInstallation(getState().app, api3Url, appId))
        throw new Error('The club changed during the refresh');
      void saveAppData(appData);
      dispatch(actions.GLOBAL_REFRESH_APP_INFO_SUCCESS({ ...appData, doNotUpdateRefreshingState: isSilent }));
    } catch {
      dispatch(actions.REFRESH_APP_INFO_FAILED(isSilent));
    }
  };

/** Removes the current club's data and the preferences from the store and from the phone. */
export const clearAppInfo = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(actions.CLEAR_APP_INFO());
  await vyrAppDataManager.clear();
  await clearPreferences();
  dispatch(actions.CLEAR_APP_INFO_SUCCESS());
};

/** Makes the member's own facility and its region the preferred ones, unless they have already chosen others. Sets the
 * facility only if the feature `SHOW_LOCAL_GLOBAL` is enabled. */
const setDefaultPreferences =
  (ownUnitId: number | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { app, businessUnits } = getState();
    const ownUnit = businessUnits.businessUnits?.find(({ id }) => id === ownUnitId);
    if (!ownUnit) return;
    if (feature(Feature.SHOW_LOCAL_GLOBAL).enabled && !app.preferredBusinessUnits?.length) {
      dispatch(actions.setPreferredBusinessUnits([ownUnit]));
      await setItem(PREFERRED_FACILITIES_KEY, JSON.stringify([ownUnit]));
    }
    if (!app.preferredRegion && ownUnit.region) {
      dispatch(actions.setPreferredRegion(ownUnit.region));
      await setItem(PREFERRED_REGION_KEY, JSON.stringify(ownUnit.region));
    }
  };

// The shared services would not send a stored login's token until the initial data has loaded.
const customers = new CustomersApi(storedLoginAuthProvider);
const bookings = new BookingsApi(storedLoginAuthProvider);

const fetchInitialData = async (customerId: number) => {
  const [customer, groupActivityBookings, serviceBookings] = await Promise.all([
    customers.getCustomer(customerId),
    customers.getGroupActivityBookings(customerId),
    bookings.getServiceBookings(customerId),
  ]);
  const defaultBusinessUnitId = customer.businessUnit?.id ?? null;
  return { defaultBusinessUnitId, groupActivityBookings, serviceBookings, customer };
};

/** Calls `load` again if it fails once. Both attempts together may take no longer than a single request, because the
 * member sees only the loading page meanwhile. */
const loadWithRetry = async <Result>(load: () => Promise<Result>) => {
  let hasTimedOut = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      hasTimedOut = true;
      reject(new ApiError('The server did not respond in time', 'unanswered'));
    }, HTTP_RESPONSE_TIMEOUT);
  });
  const result = load().catch((error: unknown) => {
    if (hasTimedOut) throw error;
    return load();
  });
  return Promise.race([result, timeout]).finally(() => clearTimeout(timer));
};

/** Loads the member's profile and bookings. A stored login gets two attempts, because a failure opens the login page,
 * although the login may still be valid. */
export const loadInitialData =
  (customerId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isStoredLogin = getState().auth.tokenStatus === TokenStatus.FOUND;
    const load = () => fetchInitialData(customerId);
    await dispatch(actions.GLOBAL_LOAD_INITIAL_DATA.run(() => (isStoredLogin ? loadWithRetry(load) : load())));
    const { customer, app } = getState();
    if (app.loadedInitialDataStatus === 'success') {
      await dispatch(setDefaultPreferences(customer.customerProfile?.businessUnit?.id ?? null));
    }
  };

/** Called by the login page when a login is stored, but its initial data has failed to load. Tries again, and logs the
 * member in if that succeeds. A failure changes nothing. */
export const retryStoredLogin =
  (isStillOnLoginPage: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    const { pendingCustomerId: customerId } = getState().auth;
    // Ignores a failure, because the page calls this again after a while.
    const initialData = customerId && (await fetchInitialData(customerId).catch(() => null));
    // The member may have logged in with a password meanwhile, or left the page.
    const isStillWanted = isStillOnLoginPage() && isSameSession() && getState().auth.pendingCustomerId === customerId;
    if (!initialData || !isStillWanted) return;
    dispatch(actions.GLOBAL_LOAD_INITIAL_DATA.succeeded(initialData));
    await dispatch(setDefaultPreferences(initialData.defaultBusinessUnitId));
  };

export const loadBookingTerms = () =>
  actions.LOAD_BOOKING_TERMS.run(async () => {
    const [message] = await MessagesService.getMessage('bookingTerms');
    return message?.body || null;
  });

/** Switches the app to another club: resets the store, saves the new club's data on the phone, and lets the startup
 * begin again. */
export const changeProvider =
  (appData: AppData, providerCode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.CHANGE_PROVIDER());
    try {
      await vyrAppDataManager.clear();
      await storeInstallation(appData, providerCode);
      await setAnalyticsUserId(null);
      dispatch(actions.setProviderCode(providerCode));
      dispatch(actions.CHANGE_PROVIDER_SUCCESS());
    } catch (error) {
      logProblem('Changing the club failed:', error);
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
    logProblem("Reading the club's code failed:", error);
  }
};
