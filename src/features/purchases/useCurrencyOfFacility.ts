import { useAppSelector } from '@/foundation/store/hooks';
import { getCurrencyOfFacility } from '@/ui-kit/rules/facilityCountry';

/** In which money a facility sells. */
export const useCurrencyOfFacility = (facilityId?: number) =>
  useAppSelector(({ businessUnits }) =>
    getCurrencyOfFacility(businessUnits.businessUnits?.find(({ id }) => id === facilityId)),
  );
