import { createAction } from '@reduxjs/toolkit';
import type { PostDynamicLinkAction } from '../../config/enums';
import type { AppData } from '../../models/AppData';
import type {
  BusinessUnit,
  Company,
  CustomerProfile,
  GroupActivityBooking,
  Named,
  ServiceBooking,
} from '../../models/records';
import type { ErrorMessage } from '../../util/errors';
import { operation } from '../operation';

/** What to do after a link has been handled, with the data of the stored club and of the club whose code is in the
 * link. */
export type DynamicLinkAction = {
  postAction: PostDynamicLinkAction;
  alreadySelectedInstallationAppData?: AppData;
  newInstallationAppData?: AppData;
  providerCode?: string;
};
/** The data about a member that must be loaded before the home page opens. */
export type InitialData = {
  defaultBusinessUnitId: number | null;
  groupActivityBookings: GroupActivityBooking[];
  serviceBookings: ServiceBooking[];
  customer: CustomerProfile;
};

export const HANDLE_DYNAMIC_LINK = createAction('HANDLE_DYNAMIC_LINK');
export const HANDLE_DYNAMIC_LINK_SUCCESS = createAction<DynamicLinkAction>('HANDLE_DYNAMIC_LINK_SUCCESS');
/** The payload says whether the app was already running when the link was opened. */
export const HANDLE_DYNAMIC_LINK_FAILED = createAction<boolean>('HANDLE_DYNAMIC_LINK_FAILED');

/** Despite their names, the next three actions are for loading all data of a club, not only its URL. */
export const GET_APP_URL_FROM_ZORVAT = createAction('GET_APP_URL');
export const GLOBAL_GET_APP_URL_FROM_ZORVAT_SUCCESS = createAction<AppData>('GLOBAL_GET_APP_URL_FROM_ZORVAT_SUCCESS');
export const GET_APP_URL_FROM_ZORVAT_FAILED = createAction<ErrorMessage>('GET_APP_URL_FAILED');

export const clearAppDataStatus = createAction('CLEAR_APP_DATA_STATUS');
export const CLEAR_APP_INFO = createAction('CLEAR_APP_INFO');
export const CLEAR_APP_INFO_SUCCESS = createAction('CLEAR_APP_INFO_SUCCESS');

export const RETRIEVE_APP_INFO_FROM_ASYNC_STORE = createAction('RETRIEVE_APP_INFO_FROM_ASYNC_STORE');
export const GLOBAL_RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS = createAction<AppData>(
  'RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS',
);
export const RETRIEVE_APP_INFO_FROM_ASYNC_STORE_FAILED = createAction('RETRIEVE_APP_INFO_FROM_ASYNC_STORE_FAILED');

/** The payload is true for a refresh in the background, which doesn't show as `isRefreshing`. */
export const REFRESH_APP_INFO = createAction<boolean>('REFRESH_APP_INFO');
export const GLOBAL_REFRESH_APP_INFO_SUCCESS = createAction<AppData & { doNotUpdateRefreshingState: boolean }>(
  'REFRESH_APP_INFO_SUCCESS',
);
export const REFRESH_APP_INFO_FAILED = createAction<boolean>('REFRESH_APP_INFO_FAILED');

export const updateAppLanguageAction = createAction<string | null>('UPDATE_APP_LANGUAGE');
export const updateGuestUserAction = createAction<boolean>('UPDATE_GUEST_USER');

export const GLOBAL_LOAD_INITIAL_DATA = operation<InitialData>('GLOBAL_LOAD_INITIAL_DATA');

/** Makes the root reducer reset the whole store, except for the language. */
export const CHANGE_PROVIDER = createAction('CHANGE_PROVIDER');
export const CHANGE_PROVIDER_SUCCESS = createAction('CHANGE_PROVIDER_SUCCESS');
export const CHANGE_PROVIDER_FAILED = createAction('CHANGE_PROVIDER_FAILED');

export const LOAD_COMPANIES = operation<Company[]>('LOAD_COMPANIES');
export const setPreferredBusinessUnits = createAction<BusinessUnit[] | null>('SET_PREFERRED_BUSINESS_UNITS');
export const setPreferredRegion = createAction<Named | null>('SET_PREFERRED_REGION');
export const LOAD_BOOKING_TERMS = operation<string | null>('LOAD_BOOKING_TERMS');
export const setProviderCode = createAction<string>('SET_PROVIDER_CODE');
export const LOAD_PROVIDER_CODE = createAction<string>('LOAD_PROVIDER_CODE');
export const SET_24HOUR_FORMAT_STATUS = createAction<boolean>('SET_24HOUR_FORMAT_STATUS');
