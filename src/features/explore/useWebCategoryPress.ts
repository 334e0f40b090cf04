import { useCallback } from 'react';
import {
  clearGroupActivities,
  emptyGroupActivities,
  resetFalse,
  resetFilter,
} from '@/features/classes/store/groupActivities/actions';
import {
  removeAllServiceOptions,
  removeAllTimeOptions,
  setFacilityOptions,
} from '@/features/commerce/store/services/actions';
import { LINKED_APP_NAME, LINKED_APP_URL_LINK } from '@/foundation/config/constants';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { trackEvent } from '@/foundation/util/analytics';
import { useTranslation } from '@/foundation/util/translator';
import { openAddress } from '@/platform/browser';
import { getWebCategoryWay, type PressedCategory } from './rules/webCategoryRoutes';

export type PressWebCategory = (
  id: PressedCategory['id'],
  name: PressedCategory['name'],
  productType: PressedCategory['productType'],
  type: PressedCategory['type'],
  description: PressedCategory['description'],
) => Promise<void>;

export function useWebCategoryPress(): PressWebCategory {
  const { navigate } = useAppNavigation();
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();

  return useCallback(
    async (id, name, productType, type, description) => {
      // The lists start over: what they were filtered by is no filter of this category.
      for (const reset of [emptyGroupActivities, clearGroupActivities, resetFalse, resetFilter]) dispatch(reset());
      for (const reset of [removeAllServiceOptions(), setFacilityOptions([]), removeAllTimeOptions()]) dispatch(reset);
      const category = { id, name, productType, type, description };
      const way = getWebCategoryWay(category);
      if (way) {
        await trackEvent(way.event, 'Explore', 'Click', name);
        const [screen, params] = way.getRoute(category);
        navigate(screen, params);
      } else if (type === 'CUSTOM_APP_LINK') {
        await trackEvent('Clicked on a app link web category', 'Explore', 'Click', name);
        const isOpen = await openAddress(LINKED_APP_URL_LINK);
        if (!isOpen) showToast(t('explorePage:appOpenFailedMessage', { appName: LINKED_APP_NAME }), 'error');
      }
    },
    [dispatch, navigate, t, showToast],
  );
}
