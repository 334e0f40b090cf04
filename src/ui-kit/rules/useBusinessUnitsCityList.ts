import { useMemo } from 'react';
import { useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';

/** Returns the translated word "ALL" and the cities of all facilities. Undefined if there are no facilities. */
export function useBusinessUnitsCityList() {
  const { t } = useTranslation();
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  return useMemo(() => {
    if (!facilities?.length) return undefined;
    const cities = facilities.flatMap(({ address }) => address?.city || []);
    return [...new Set([t('subscription:all').toUpperCase(), ...cities])];
  }, [facilities, t]);
}
