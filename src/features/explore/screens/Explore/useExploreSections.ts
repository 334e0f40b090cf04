import { useMemo } from 'react';
import { ENABLE_APP_LINKING_USING_WEB_CATEGORY } from '@/foundation/config/constants';
import { Feature, feature } from '@/foundation/config/features';
import { useMemoizedWebCategories } from '@/foundation/models/VyrWebCategory';
import { useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import {
  checkIfOnlyGlobalCategoriesAvailable,
  filterWebCategoriesByPreferredFacilities,
} from '../../rules/preferredWebCategories';
import { getWebCategoryGroups } from '../../rules/webCategoryGroups';

/** The groups of the page, and whether a choice of facilities would change them. */
export function useExploreSections() {
  const { t } = useTranslation();
  const all = useMemoizedWebCategories(useAppSelector((state) => state.webCategories.webCategories));
  const isLocal = feature(Feature.SHOW_LOCAL_GLOBAL).enabled;
  const preferred = useAppSelector((state) => (isLocal ? state.app.preferredBusinessUnits : null));
  return useMemo(() => {
    const shown = isLocal ? filterWebCategoriesByPreferredFacilities(all, preferred ?? []) : all;
    const categories = shown.map((category) => category.toData()).filter((category) => category !== null);
    const groups = getWebCategoryGroups(categories, ENABLE_APP_LINKING_USING_WEB_CATEGORY, t);
    return {
      sections: groups
        .filter(({ webCategories }) => webCategories.length > 0)
        .map(({ title, webCategories }) => ({ title, data: webCategories })),
      canChooseFacilities: isLocal && !checkIfOnlyGlobalCategoriesAvailable(all),
    };
  }, [all, preferred, isLocal, t]);
}
