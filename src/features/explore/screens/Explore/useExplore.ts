/*
 * Gathers what Explore needs from the store, the entrance scanner and the password policy, and
 * shapes it into a loading flag and the props of the content. It also owns reloading, which a pull
 * on the list, the error card and a press on the tab share. The values inside `content` are kept
 * stable between renders, because the list below is memoized.
 */
import { useCallback, useMemo, useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useTabPress } from '@/foundation/navigation/useTabPress';
import { refreshAppInfo } from '@/foundation/store/app/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { getPasswordReminderDays } from '@/ui-kit/passwordPolicy/getPasswordReminderDays';
import { usePasswordPolicy } from '@/ui-kit/passwordPolicy/usePasswordPolicy';
import { useBeaconScannerForExplorePage } from '../../entrance/useBeaconScannerForExplorePage';
import { getWebCategoriesForApp } from '../../store/webCategories/operations';
import { useExploreSections } from './useExploreSections';
import { useNotificationPermissionRedirect } from './useNotificationPermissionRedirect';
import { useRequiredActionsForMyPages } from './useRequiredActionsForMyPages';

/**
 * Read once when the module loads, so it can't change between renders.
 */
const hasEntrances = feature(Feature.ENTRANCES).enabled;

export function useExplore() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const isRefreshing = useAppSelector((state) => state.app.isRefreshing);
  const api3Url = useAppSelector((state) => state.app.api3Url);
  const appId = useAppSelector((state) => state.app.appId);
  const isLoading = useAppSelector((state) => state.webCategories.isLoading);
  const webCategoriesError = useAppSelector((state) => state.webCategories.webCategoriesError);
  const passwordChangedAt = useAppSelector((state) => state.customer.customerProfile?.lastPasswordChangedTime);
  const customerId = useAppSelector((state) => state.auth.customerId);
  /** False once the member has closed the notice about nearby doors, and always false in builds without entrances. */
  const [showBTEntrances, setShowBTEntrances] = useState(hasEntrances);
  const [isActionsBannerVisible, requiredActionsMessage, openRequiredActions] = useRequiredActionsForMyPages();
  const { sections, canChooseFacilities } = useExploreSections();
  // Null means that no reminder is due, and the notice is then left out. A 0 would still be shown.
  const daysUntilPasswordExpires = getPasswordReminderDays(passwordChangedAt, usePasswordPolicy());
  const cardReaders = useBeaconScannerForExplorePage(hasEntrances);
  useNotificationPermissionRedirect();

  // Reloads the app info and the web categories. The dependency on `isLoading` matters: without
  // it, the check on the next line would use an outdated value.
  const refresh = useCallback(async () => {
    // Ignores repeated pulls and presses during a load, and does nothing until both the URL and
    // the app id are known.
    if (isLoading || !api3Url || !appId) return;
    // Not awaited, so the categories don't wait for the app info.
    void dispatch(refreshAppInfo(api3Url, appId));
    const noCache = true;
    const { error } = await dispatch(getWebCategoriesForApp(api3Url, appId, noCache));
    // The load reports its failure in the result, so the error is read from there. If it yields no
    // message, no toast appears.
    const errorMessage = getMainErrorMessage(error?.code, error?.options, t);
    if (errorMessage) showToast(errorMessage, 'error');
  }, [dispatch, isLoading, api3Url, appId, t, showToast]);
  // A tab press retries after a failed load. Otherwise it reloads nothing, and the list just
  // scrolls to the top.
  useTabPress(() => {
    if (webCategoriesError) void refresh();
  });

  // Without a customer id, a press on the notice has no effect.
  const openEntrancePage = useCallback(() => {
    if (customerId) navigate('BtConnect');
  }, [customerId, navigate]);
  const openPasswordPage = useCallback(() => navigate('ResetPasswords', { screenFrom: 'explore' }), [navigate]);
  // Only the number goes into the notices. A new array with the same number of doors therefore
  // leaves the memoized object, and with it the list, untouched.
  const doorCount = cardReaders.length;
  // `setShowBTEntrances` is missing from the dependencies because React keeps state setters
  // stable.
  const notices = useMemo(
    () => ({
      showBTEntrances,
      availableCardReaders: doorCount,
      setShowBTEntrances,
      onPressBTEntranceMessage: openEntrancePage,
      showRequiredActionsForMyPages: isActionsBannerVisible,
      messageForRequiredActionsForMyPages: requiredActionsMessage ?? '',
      onPressRequiredActionBanner: openRequiredActions,
      daysUntilPasswordExpires,
      openPasswordPage,
    }),
    [
      showBTEntrances,
      doorCount,
      openEntrancePage,
      isActionsBannerVisible,
      requiredActionsMessage,
      openRequiredActions,
      daysUntilPasswordExpires,
      openPasswordPage,
    ],
  );

  // Either flag alone brings up the loading page, so a refresh of the app counts as loading, too.
  return {
    isLoading: isRefreshing || Boolean(isLoading),
    canChooseFacilities,
    content: { sections, notices, hasFailed: Boolean(webCategoriesError), onRefresh: refresh },
  };
}
