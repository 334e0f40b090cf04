/*
 * Turns the web categories in the store into the titled sections that the list on Explore renders.
 * They are filtered by facility if the build supports it, converted to plain records, grouped, and
 * stripped of empty groups.
 */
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

/** Returns the groups of web categories on Explore. `canChooseFacilities` says whether the member can limit them to
 * preferred facilities. */
export function useExploreSections() {
  const { t } = useTranslation();
  const allCategories = useMemoizedWebCategories(useAppSelector((state) => state.webCategories.webCategories));
  const isFilteredByFacility = feature(Feature.SHOW_LOCAL_GLOBAL).enabled;
  // With the feature off, this is constantly null, so changed preferences cause no new render or
  // grouping.
  const preferredFacilities = useAppSelector((state) =>
    isFilteredByFacility ? state.app.preferredBusinessUnits : null,
  );
  return useMemo(() => {
    const visibleCategories = isFilteredByFacility
      ? filterWebCategoriesByPreferredFacilities(allCategories, preferredFacilities ?? [])
      : allCategories;
    // `toData` can return null, and such categories are dropped before grouping.
    const categoryRecords = visibleCategories
      .map((category) => category.toData())
      .filter((category) => category !== null);
    const groups = getWebCategoryGroups(categoryRecords, ENABLE_APP_LINKING_USING_WEB_CATEGORY, t);
    // The check uses the unfiltered categories. Otherwise, a choice that leaves only global ones
    // visible would hide the button needed to change that choice.
    return {
      sections: groups
        .filter(({ webCategories }) => webCategories.length > 0)
        .map(({ title, webCategories }) => ({ title, data: webCategories })),
      canChooseFacilities: isFilteredByFacility && !checkIfOnlyGlobalCategoriesAvailable(allCategories),
    };
  }, [allCategories, preferredFacilities, isFilteredByFacility, t]);
}
