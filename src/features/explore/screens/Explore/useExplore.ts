import { useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useTabPress } from '@/foundation/navigation/useTabPress';
import { refreshAppInfo } from '@/foundation/store/app/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { getDaysOfReminder } from '@/ui-kit/passwordPolicy/getDaysOfReminder';
import { usePasswordPolicy } from '@/ui-kit/passwordPolicy/usePasswordPolicy';
import { useBeaconScannerForExplorePage } from '../../entrance/useBeaconScannerForExplorePage';
import { getWebCategoriesForApp } from '../../store/webCategories/operations';
import { useExploreSections } from './useExploreSections';
import { useNotificationPermissionRedirect } from './useNotificationPermissionRedirect';
import { useRequiredActionsForMyPages } from './useRequiredActionsForMyPages';

const hasEntrances = feature(Feature.ENTRANCES).enabled;

export function useExplore() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const isRefreshing = useAppSelector((state) => state.app.isRefreshing);
  const api3Url = useAppSelector((state) => state.app.api3Url);
  const appId = useAppSelector((state) => state.app.appId);
  const preferredFacilityCount = useAppSelector((state) => state.app.preferredBusinessUnits?.length ?? 0);
  const isLoading = useAppSelector((state) => state.webCategories.isLoading);
  const webCategoriesError = useAppSelector((state) => state.webCategories.webCategoriesError);
  const passwordChangedAt = useAppSelector((state) => state.customer.customerProfile?.lastPasswordChangedTime);
  const cartItemCount = useAppSelector((state) => new VyrOrder(state.orders.cartDetails).getItemCountForCart());
  const customerId = useAppSelector((state) => state.auth.customerId);
  const [showBTEntrances, setShowBTEntrances] = useState(hasEntrances);
  const [isEmptyCartOpen, setIsEmptyCartOpen] = useState(false);
  const [areActionsRequired, requiredActionsMessage, openRequiredActions] = useRequiredActionsForMyPages();
  const daysOfReminder = getDaysOfReminder(passwordChangedAt, usePasswordPolicy());
  const cardReaders = useBeaconScannerForExplorePage(hasEntrances);
  useNotificationPermissionRedirect();

  const refresh = async () => {
    if (isLoading || !api3Url || !appId) return;
    void dispatch(refreshAppInfo(api3Url, appId));
    const { error } = await dispatch(getWebCategoriesForApp(api3Url, appId, true));
    const failure = getMainErrorMessage(error?.code, error?.options, t);
    if (failure) showToast(failure, 'error');
  };
  useTabPress(() => {
    if (webCategoriesError) void refresh();
  });

  return {
    ...useExploreSections(),
    isLoading: isRefreshing || Boolean(isLoading),
    hasFailed: Boolean(webCategoriesError),
    refresh,
    showBTEntrances,
    setShowBTEntrances,
    doorCount: cardReaders.length,
    openEntrance: () => {
      if (customerId) navigate('BtConnect');
    },
    areActionsRequired,
    requiredActionsMessage: requiredActionsMessage ?? '',
    openRequiredActions,
    daysOfReminder,
    changePassword: () => navigate('ResetPasswords', { screenFrom: 'explore' }),
    cartItemCount,
    openCart: () => (cartItemCount > 0 ? navigate('Cart') : setIsEmptyCartOpen(true)),
    isEmptyCartOpen,
    closeEmptyCart: () => setIsEmptyCartOpen(false),
    preferredFacilityCount,
    chooseFacilities: () => navigate('PreferredFacilities', { navigateFrom: 'schedule', title: '' }),
  };
}
