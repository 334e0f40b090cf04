import { useTranslation } from '@/foundation/util/translator';
import type { Located } from './facilityCountry';
import { getBirthDateFromPersonalId, getSsnType, isEligibleForPersonalId, personalIds } from './personalId';

/** Which personal number a facility asks for, and in which words. */
export function usePersonalId(facility: Located) {
  const { t } = useTranslation();
  const ssnType = getSsnType(facility);
  const { placeholder, length, title, haveNone, registerWithout } = personalIds[ssnType];
  return {
    ssnType,
    getPersonalIdCheckBoxLabel: () => t(haveNone),
    getRegisterWithoutPersonalIdCheckBoxLabel: () => t(registerWithout),
    getPersonalIdInputTitle: () => t(title),
    getPersonalIdPlaceholderText: () => placeholder,
    getPersonalIdLength: () => length,
    isEligibleForPersonalId: () => isEligibleForPersonalId(facility),
    getBirthDateFromPersonalId: (personalId: string, fallback?: string | null) =>
      getBirthDateFromPersonalId(facility, personalId, fallback),
  };
}
