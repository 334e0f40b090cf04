import { useMemo } from 'react';
import { getMatchingDateLocale } from '@/foundation/util/dayjs';
import { useCurrentLanguage } from '@/foundation/util/translator';
import { createCompareStrings } from './facilities';

type Named = { name?: string | null };

/** Returns compare functions for `sort` that follow the alphabet of the member's language. */
export function useCompareStrings() {
  const locale = getMatchingDateLocale(useCurrentLanguage());
  return useMemo(() => {
    const compareStrings = createCompareStrings(locale);
    return { compareStrings, compareFacilityNames: (a: Named, b: Named) => compareStrings(a.name, b.name) };
  }, [locale]);
}
