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
import { openUrl } from '@/platform/browser';
import { getWebCategoryTarget, type PressedCategory } from './rules/webCategoryRoutes';

export type PressWebCategory = (
  id: PressedCategory['id'],
  name: PressedCategory['name'],
  productType: PressedCategory['productType'],
  type: PressedCategory['type'],
  description: PressedCategory['description'],
) => Promise<void>;

/** Returns a function that opens a web category: its page or, if the category is a link to another app, that app. */
export function useWebCategoryPress(): PressWebCategory {
  const { navigate } = useAppNavigation();
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();

  return useCallback(
    async (id, name, productType, type, description) => {
      // The lists and filters of classes and services still belong to the category that was opened before.
      const resetActions = [
        emptyGroupActivities(), // despite its name, marks the schedule as loading
        clearGroupActivities(),
        resetFalse(), // sets the flag `isReset` to false
        resetFilter(),
        removeAllServiceOptions(),
        setFacilityOptions([]),
        removeAllTimeOptions(),
      ];
      for (const action of resetActions) dispatch(action);
      const category = { id, name, productType, type, description };
      const target = getWebCategoryTarget(category);
      if (target) {
        await trackEvent(target.event, 'Explore', 'Click', name);
        const [screen, params] = target.getRoute(category);
        navigate(screen, params);
      } else if (type === 'CUSTOM_APP_LINK') {
        await trackEvent('Clicked on a app link web category', 'Explore', 'Click', name);
        const hasOpened = await openUrl(LINKED_APP_URL_LINK);
        if (!hasOpened) showToast(t('explorePage:appOpenFailedMessage', { appName: LINKED_APP_NAME }), 'error');
      }
    },
    [dispatch, navigate, t, showToast],
  );
}
