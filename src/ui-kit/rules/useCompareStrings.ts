import { useMemo } from 'react';
import { getMatchingDateLocale } from '@/foundation/util/dayjs';
import { useCurrentLanguage } from '@/foundation/util/translator';
import { createCompareStrings } from './facilities';

type Nameable = { name?: string | null };

/** Comparisons for sorting, in the order of the member's language. */
export function useCompareStrings() {
  const locale = getMatchingDateLocale(useCurrentLanguage());
  return useMemo(() => {
    const compareStrings = createCompareStrings(locale);
    return { compareStrings, compareFacilityNames: (a: Nameable, b: Nameable) => compareStrings(a.name, b.name) };
  }, [locale]);
}
