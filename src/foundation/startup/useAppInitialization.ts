/*
 * Drives the startup through the store instead of one long sequence: effects watch the statuses
 * and dispatch the operations that follow from them. The main path reads the club's data, looks
 * for a stored login once that data is FOUND, loads the member's initial data once there is a
 * login, and then gets the booking terms and the shopping cart. Analytics and the refresh of the
 * club's data run beside this path, partly after a delay.
 */
import { useEffect } from 'react';
import { loadOrderForShoppingCart } from '@/features/commerce/store/orders/cartOperations';
import { ANALYTICS_DATA_SETTING_DELAY_MS, REFRESH_APP_INFO_DELAY_MS } from '../config/constants';
import { INDIVIDUAL_API3_URL, INDIVIDUAL_APP, INDIVIDUAL_APP_ID } from '../config/settings';
import {
  getAppUrlFromZorvat,
  loadBookingTerms,
  loadInitialData,
  loadProviderCode,
  refreshAppInfo,
  retrieveAppInfoFromAsyncStore,
  set24HourFormatStatus,
} from '../store/app/operations';
import { AppDataStatus } from '../store/app/reducer';
import { handleAccessToken } from '../store/auth/operations';
import { TokenStatus } from '../store/auth/reducer';
import { useAppDispatch, useAppSelector, useSliceFields } from '../store/hooks';
import { useSetting } from '../store/useSetting';
import {
  enableAnalyticsCollection,
  setAnalyticsInstallation,
  setAnalyticsUserId,
  setCrashAttributes,
} from '../util/analytics';

/**
 * Returns the function that cancels the timer, so an effect can return it as its cleanup: if its
 * values change during the delay, the outdated call never runs.
 */
const runAfter = (delay: number, callback: () => void) => {
  const timer = setTimeout(callback, delay);
  return () => clearTimeout(timer);
};

/** Runs the steps of the startup. Most effects wait until an earlier step has changed the store. */
export const useAppInitialization = (canContinueWithAppInit: boolean, isLanguageReady: boolean) => {
  const dispatch = useAppDispatch();
  const { appDataStatus, api3Url, appId, appName, loadedInitialDataStatus } = useSliceFields(
    'app',
    'appDataStatus',
    'api3Url',
    'appId',
    'appName',
    'loadedInitialDataStatus',
  );
  const { tokenStatus, customerId } = useSliceFields('auth', 'tokenStatus', 'customerId');
  const memberId = useAppSelector(({ auth }) => auth.customerId ?? auth.pendingCustomerId);
  const trackingCode = useSetting('googleAnalyticsTrackingCode');
  const isFound = appDataStatus === AppDataStatus.FOUND;
  const isNotFound = appDataStatus === AppDataStatus.NOT_FOUND;
  // An app for a single club doesn't wait for the first link, since a link can't change its club.
  const canReadInstallation = isLanguageReady && (INDIVIDUAL_APP || canContinueWithAppInit);
  const isLoggedIn = tokenStatus === TokenStatus.FOUND || tokenStatus === TokenStatus.GOT_FROM_REQUEST;

  useEffect(() => {
    if (!canReadInstallation) return;
    // Loads the club's code first. If the club's data isn't stored, a page opens that fills in this code.
    void dispatch(loadProviderCode()).then(() => dispatch(retrieveAppInfoFromAsyncStore()));
  }, [dispatch, canReadInstallation]);

  // Only an app for a single club requests its data by itself. In the generic app, the user
  // chooses a club on the selection page.
  useEffect(() => {
    if (isNotFound && INDIVIDUAL_APP) {
      void dispatch(getAppUrlFromZorvat(undefined, INDIVIDUAL_API3_URL, INDIVIDUAL_APP_ID));
    }
  }, [dispatch, isNotFound]);

  useEffect(() => {
    // Runs again for every club, because a change to another club resets the store.
    if (appId) void dispatch(set24HourFormatStatus());
  }, [dispatch, appId]);

  // A club that was just loaded from the server has GOT_FROM_REQUEST, so no stored login is looked
  // for.
  useEffect(() => {
    if (isFound) void dispatch(handleAccessToken());
  }, [dispatch, isFound]);

  useEffect(() => {
    if (!isFound || !api3Url || !appId) return undefined;
    // `true` means that pages don't show the refresh.
    return runAfter(REFRESH_APP_INFO_DELAY_MS, () => void dispatch(refreshAppInfo(api3Url, appId, true)));
  }, [dispatch, isFound, api3Url, appId]);

  useEffect(() => {
    if (!isLoggedIn || !memberId) return;
    void dispatch(loadInitialData(memberId));
  }, [dispatch, isLoggedIn, memberId]);

  useEffect(() => {
    if (loadedInitialDataStatus !== 'success') return;
    void dispatch(loadBookingTerms());
    void dispatch(loadOrderForShoppingCart());
  }, [dispatch, loadedInitialDataStatus]);

  // Also runs on mount, so collection is switched off as long as no tracking code is set.
  useEffect(() => {
    void enableAnalyticsCollection(Boolean(trackingCode));
  }, [trackingCode]);

  useEffect(() => {
    if (!customerId) return undefined;
    return runAfter(ANALYTICS_DATA_SETTING_DELAY_MS, async () => {
      await setCrashAttributes(String(customerId));
      await setAnalyticsUserId(String(customerId));
    });
  }, [customerId]);

  // Without a name, an id of 7 gives '7' rather than '7 - '.
  useEffect(() => {
    const label = [appId, appName].filter(Boolean).join(' - ');
    if (!label) return undefined;
    return runAfter(ANALYTICS_DATA_SETTING_DELAY_MS, () => void setAnalyticsInstallation(label));
  }, [appId, appName]);
};
