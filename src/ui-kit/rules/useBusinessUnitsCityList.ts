import { useMemo } from 'react';
import { useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { getCityNames } from './facilities';

/** The cities of the installation's facilities, led by "ALL". */
export function useBusinessUnitsCityList() {
  const { t } = useTranslation();
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  return useMemo(() => getCityNames(facilities, t('subscription:all').toUpperCase()), [facilities, t]);
}
