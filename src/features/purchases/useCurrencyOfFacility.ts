import { useAppSelector } from '@/foundation/store/hooks';
import { getCurrencyOfFacility } from '@/ui-kit/rules/facilityCountry';

/** Returns the code of the currency in which a facility sells, such as SEK. Undefined if the facility is unknown. */
export const useCurrencyOfFacility = (facilityId?: number) =>
  useAppSelector(({ businessUnits }) =>
    getCurrencyOfFacility(businessUnits.businessUnits?.find(({ id }) => id === facilityId)),
  );
