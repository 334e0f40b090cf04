/*
 * Binds the rules to a facility, so that a form can ask for texts, length and birth date without
 * knowing the country.
 */
import { useTranslation } from '@/foundation/util/translator';
import type { FacilityLocation } from './facilityCountry';
import { getBirthDateFromPersonalId, getSsnType, isEligibleForPersonalId, personalIdTexts } from './personalId';

/** Provides the rules and texts of `personalId.ts` for one facility. */
export function usePersonalId(facility: FacilityLocation) {
  const { t } = useTranslation();
  // Always finds texts: a Norwegian facility, for example, gets the Swedish ones. Callers must
  // therefore check `isEligibleForPersonalId` before they show the field.
  const ssnType = getSsnType(facility);
  const { placeholder, length, titleKey, haveNoneKey, registerWithoutKey } = personalIdTexts[ssnType];
  return {
    ssnType,
    getPersonalIdCheckBoxLabel: () => t(haveNoneKey),
    getRegisterWithoutPersonalIdCheckBoxLabel: () => t(registerWithoutKey),
    getPersonalIdInputTitle: () => t(titleKey),
    getPersonalIdPlaceholderText: () => placeholder,
    getPersonalIdLength: () => length,
    // Inside the arrow function, the name refers to the imported rule, not to this property.
    isEligibleForPersonalId: () => isEligibleForPersonalId(facility),
    getBirthDateFromPersonalId: (personalId: string, fallback?: string | null) =>
      getBirthDateFromPersonalId(facility, personalId, fallback),
  };
}
