/*
 * Holds the state of the current club and of what surrounds it: the loading status, themes and
 * texts, the member's preferences and the next step after a link. The thunks in `operations.ts`
 * and `dynamicLinks.ts` do the requests and the storing, and dispatch actions whose results are
 * put into the state here. A club's data comes from a request, from the phone or from a refresh,
 * and each way ends in `applyAppData`. The first two also set the club's address, through
 * `applyInstallation`. The address and `appDataStatus` together decide whether a club still counts
 * as the current one.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { PostDynamicLinkAction } from '../../config/enums';
import { defaultDarkTheme, defaultLightTheme, getUpdatedDarkTheme, getUpdatedLightTheme } from '../../config/theme';
import type { AppData } from '../../models/AppData';
import type { AppTexts, BusinessUnit, Company, Currency, ImageAsset, Named, SystemSetting } from '../../models/records';
import type { ErrorOptions } from '../../util/errors';
import { reuseIfEqual } from '../../util/reuseIfEqual';
import { GLOBAL_LOGIN } from '../auth/actions';
import { addOperation } from '../operation';
import * as actions from './actions';

// Some names in this code call a club "installation" or "provider" (see `AppData`).

/** The status of loading the club's data. `FOUND`: it was stored on the phone. `GOT_FROM_REQUEST`: the server has sent
 * it, for example after the user has entered the club's code. */
export enum AppDataStatus {
  /**
   * The numbering starts at 0, so this status is falsy. Compare with the enum's members instead of
   * testing for a truthy value.
   */
  NOT_SEARCHED,
  SEARCHING,
  FOUND,
  NOT_FOUND,
  REQUESTING,
  GOT_FROM_REQUEST,
  REQUEST_FAILED,
  CLEARED,
}

/**
 * `AppState` is derived from this object, so a field that starts as null needs its cast. Without
 * it, the field's type would not allow the later value.
 */
export const appInitialState = {
  isLoadingAppUrlFromZorvat: false,
  isRetrievingAppDataFromAsyncStore: false,
  errorOnFechingAppDetails: null as string | null,
  errorOnFechingAppDetailsOptions: {} as ErrorOptions,
  isRefreshing: false,
  appDataStatus: AppDataStatus.NOT_SEARCHED as AppDataStatus,
  api3Url: null as string | null,
  appId: null as number | null,
  appName: null as string | null,
  lightTheme: defaultLightTheme,
  darkTheme: defaultDarkTheme,
  assets: null as ImageAsset[] | null,
  texts: null as AppTexts | null,
  systemSettings: null as SystemSetting[] | null,
  loadedInitialDataStatus: null as null | 'loading' | 'success' | 'failed',
  loadingInitalDataError: null as string | null,
  loadingInitalDataErrorOptions: {} as ErrorOptions,
  currentLanguage: null as string | null,
  bookingTerms: null as string | null,
  currencyCode: null as string | null,
  currencyDisplayText: null as string | null,
  currencyDisplayPosition: null as Currency['displayPosition'] | null,
  isGuestUser: false,
  companies: [] as Company[],
  preferredBusinessUnits: null as BusinessUnit[] | null,
  preferredRegion: null as Named | null,
  dynamicLinkAction: null as actions.DynamicLinkAction | null,
  providerCode: '',
  is24HourFormatEnabled: false,
};
export type AppState = typeof appInitialState;

/** Updates the names of the preferred facilities. The list stays the same object if no name has changed, because pages
 * reset the member's choices when they get a new list. */
const updatePreferredUnitNames = (state: AppState, units: BusinessUnit[]) => {
  for (const preferred of state.preferredBusinessUnits ?? []) {
    const name = units.find(({ id }) => id === preferred.id)?.name;
    // A facility that is missing from `units`, or has no name there, keeps its old name. For
    // example, if facilities 3 and 7 are preferred and `units` contains only 3, only the name of 3
    // can change. Immer ignores the assignment of an equal string, which is why the list stays the
    // same object.
    if (name) preferred.name = name;
  }
};

/** Copies a club's data to the state. Unchanged parts stay the same objects, so that nothing re-renders. */
const applyAppData = (state: AppState, data: AppData) => {
  // The themes are built from the defaults and the club's configuration, not from the themes in
  // the state, so a previous club's colours can't remain. `as const` makes this a tuple, which can
  // be spread into a fixed list of parameters.
  const themesAndConfigs = [defaultDarkTheme, defaultLightTheme, data.darkThemeConfig, data.lightThemeConfig] as const;
  state.appName = data.appName;
  state.lightTheme = reuseIfEqual(state.lightTheme, getUpdatedLightTheme(...themesAndConfigs));
  state.darkTheme = reuseIfEqual(state.darkTheme, getUpdatedDarkTheme(...themesAndConfigs));
  state.assets = reuseIfEqual(state.assets, data.assets);
  state.texts = reuseIfEqual(state.texts, data.texts);
  state.systemSettings = reuseIfEqual(state.systemSettings, data.systemSettings);
  state.currencyCode = data.currency.code || null;
  state.currencyDisplayText = data.currency.displayText || null;
  state.currencyDisplayPosition = data.currency.displayPosition || null;
  updatePreferredUnitNames(state, data.businessUnits);
};

/**
 * Doesn't set `appDataStatus`. The caller must do that, because `isCurrentInstallation` returns
 * false until the status is `FOUND` or `GOT_FROM_REQUEST`.
 */
const applyInstallation = (state: AppState, data: AppData) => {
  state.api3Url = data.api3Url;
  state.appId = data.appId;
  applyAppData(state, data);
};

/** Returns whether this club is still the current one. If it isn't, late responses about it must be ignored. */
export const isCurrentInstallation = (state: AppState, api3Url: string, appId: number) =>
  state.api3Url === api3Url &&
  state.appId === appId &&
  (state.appDataStatus === AppDataStatus.FOUND || state.appDataStatus === AppDataStatus.GOT_FROM_REQUEST);

export const appReducer = createReducer(appInitialState, (builder) => {
  // Redux Toolkit requires each `addCase` to come before the first `addMatcher`. Matchers run
  // after the case for the same action, in the order in which they were added.
  builder
    .addCase(actions.HANDLE_DYNAMIC_LINK, (state) => {
      // Null means that the link is still being processed, whereas `NONE` is a finished result.
      // Without this reset, the step for a previous link could be taken again.
      state.dynamicLinkAction = null;
    })
    .addCase(actions.HANDLE_DYNAMIC_LINK_SUCCESS, (state, { payload }) => {
      state.dynamicLinkAction = payload;
    })
    .addCase(actions.HANDLE_DYNAMIC_LINK_FAILED, (state, { payload: wasRunning }) => {
      const postAction = wasRunning ? PostDynamicLinkAction.NONE : PostDynamicLinkAction.HANDLE_NORMAL_APP_INIT;
      state.dynamicLinkAction = { postAction };
    })
    .addCase(actions.GET_APP_URL_FROM_ZORVAT, (state) => {
      state.isLoadingAppUrlFromZorvat = true;
      state.errorOnFechingAppDetails = null;
      state.errorOnFechingAppDetailsOptions = {};
      // From here on the previous club no longer counts as the current one, although its address
      // is still in the state. A refresh that ends during the request is therefore dropped.
      state.appDataStatus = AppDataStatus.REQUESTING;
    })
    .addCase(actions.GLOBAL_GET_APP_URL_FROM_ZORVAT_SUCCESS, (state, { payload }) => {
      applyInstallation(state, payload);
      // These fields are reset here too, because a link can activate a club without
      // `GET_APP_URL_FROM_ZORVAT` having been dispatched.
      state.isLoadingAppUrlFromZorvat = false;
      state.errorOnFechingAppDetails = null;
      state.errorOnFechingAppDetailsOptions = {};
      state.appDataStatus = AppDataStatus.GOT_FROM_REQUEST;
    })
    .addCase(actions.GET_APP_URL_FROM_ZORVAT_FAILED, (state, { payload }) => {
      state.isLoadingAppUrlFromZorvat = false;
      // This is a code, not a text for the member. An unknown club code, for example, gives
      // `CUSTOM_INCORRECT_PROVIDER_CODE`.
      state.errorOnFechingAppDetails = payload.code;
      state.errorOnFechingAppDetailsOptions = payload.options;
      state.appDataStatus = AppDataStatus.REQUEST_FAILED;
    })
    .addCase(actions.clearAppDataStatus, (state) => {
      state.appDataStatus = AppDataStatus.CLEARED;
    })
    .addCase(actions.CLEAR_APP_INFO, ({ currentLanguage, providerCode }) => ({
      ...appInitialState,
      appDataStatus: AppDataStatus.CLEARED,
      currentLanguage,
      providerCode,
    }))
    .addCase(actions.RETRIEVE_APP_INFO_FROM_ASYNC_STORE, (state) => {
      state.isRetrievingAppDataFromAsyncStore = true;
      state.appDataStatus = AppDataStatus.SEARCHING;
    })
    .addCase(actions.GLOBAL_RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS, (state, { payload }) => {
      // `retrieveAppInfoFromAsyncStore` restores the preferences before it dispatches this action.
      // In the opposite order, the preferred facilities would miss the update of their names.
      applyInstallation(state, payload);
      state.isRetrievingAppDataFromAsyncStore = false;
      state.appDataStatus = AppDataStatus.FOUND;
    })
    .addCase(actions.RETRIEVE_APP_INFO_FROM_ASYNC_STORE_FAILED, (state) => {
      state.isRetrievingAppDataFromAsyncStore = false;
      state.appDataStatus = AppDataStatus.NOT_FOUND;
    })
    .addCase(actions.REFRESH_APP_INFO, (state, { payload: isSilent }) => {
      // A silent refresh never touches the flag, so it can't hide the indicator of a visible
      // refresh that runs at the same time.
      if (!isSilent) state.isRefreshing = true;
    })
    .addCase(actions.GLOBAL_REFRESH_APP_INFO_SUCCESS, (state, { payload }) => {
      if (isCurrentInstallation(state, payload.api3Url, payload.appId)) applyAppData(state, payload);
      // This stays outside the check of the club, so that the indicator also ends when the data is
      // ignored.
      if (!payload.doNotUpdateRefreshingState) state.isRefreshing = false;
    })
    .addCase(actions.REFRESH_APP_INFO_FAILED, (state, { payload: isSilent }) => {
      if (!isSilent) state.isRefreshing = false;
    })
    .addCase(actions.updateAppLanguageAction, (state, { payload }) => {
      state.currentLanguage = payload;
    })
    .addCase(actions.updateGuestUserAction, (state, { payload }) => {
      state.isGuestUser = payload;
    })
    .addCase(GLOBAL_LOGIN.succeeded, (state) => {
      state.isGuestUser = false;
      // Removes the result of an earlier load, so that an old `success` or `failed` isn't taken
      // for the result of the new login.
      state.loadedInitialDataStatus = null;
    })
    .addCase(actions.GLOBAL_LOAD_INITIAL_DATA.started, (state) => {
      state.loadedInitialDataStatus = 'loading';
      state.bookingTerms = null;
    })
    .addCase(actions.GLOBAL_LOAD_INITIAL_DATA.succeeded, (state) => {
      // `retryStoredLogin` dispatches this without `started`, so the status can go straight from
      // `failed` to `success`.
      state.loadedInitialDataStatus = 'success';
    })
    .addCase(actions.GLOBAL_LOAD_INITIAL_DATA.failed, (state) => {
      state.loadedInitialDataStatus = 'failed';
    })
    .addCase(actions.LOAD_COMPANIES.succeeded, (state, { payload }) => {
      state.companies = payload ?? [];
    })
    .addCase(actions.setPreferredBusinessUnits, (state, { payload }) => {
      state.preferredBusinessUnits = payload ?? null;
    })
    .addCase(actions.setPreferredRegion, (state, { payload }) => {
      state.preferredRegion = payload ?? null;
    })
    .addCase(actions.SET_24HOUR_FORMAT_STATUS, (state, { payload }) => {
      state.is24HourFormatEnabled = payload;
    })
    .addMatcher(isAnyOf(actions.CHANGE_PROVIDER_SUCCESS, actions.CHANGE_PROVIDER_FAILED), (state) => {
      // The startup begins again, and reads the club that is now stored on the phone.
      state.dynamicLinkAction = { postAction: PostDynamicLinkAction.HANDLE_NORMAL_APP_INIT };
    })
    .addMatcher(isAnyOf(actions.setProviderCode, actions.LOAD_PROVIDER_CODE), (state, { payload }) => {
      state.providerCode = payload;
    });
  // `started`, `succeeded` and `failed` of this operation already have cases above, which set the
  // status. This call names the fields for the error.
  addOperation(builder, actions.GLOBAL_LOAD_INITIAL_DATA, {
    error: 'loadingInitalDataError',
    errorOptions: 'loadingInitalDataErrorOptions',
  });
  // Null can mean that the terms haven't been loaded or that the club has none, because
  // `loadBookingTerms` returns null for a missing or empty message.
  addOperation(builder, actions.LOAD_BOOKING_TERMS, { resetTo: { bookingTerms: null }, result: 'bookingTerms' });
});
