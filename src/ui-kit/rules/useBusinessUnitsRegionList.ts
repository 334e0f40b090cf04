/*
 * Reads the facilities from the store and lets `getRegionNames` build the list with the compare
 * function for the member's language.
 */
import { useMemo } from 'react';
import { useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { getRegionNames } from './facilities';
import { useCompareStrings } from './useCompareStrings';

/** Returns the translated word "All", followed by the regions of all facilities. */
export function useBusinessUnitsRegionList() {
  const { t } = useTranslation();
  const { compareStrings } = useCompareStrings();
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  // `useCompareStrings` keeps `compareStrings` the same until the locale changes. Otherwise, each
  // render would build a new list.
  return useMemo(() => getRegionNames(facilities, t('common:all'), compareStrings), [facilities, t, compareStrings]);
}
