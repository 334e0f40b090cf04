import { SsnType } from '@/foundation/config/enums';
import { Feature, feature } from '@/foundation/config/features';
import { getBirthDateFromCPR, getBirthDateFromSwedishId } from '@/foundation/util/birthDates';
import type { TranslationKey } from '@/translations/tables';
import { type FacilityLocation, isFacilityInCroatia, isFacilityInDenmark, isFacilityInSweden } from './facilityCountry';

type PersonalIdTexts = {
  placeholder: string;
  /** The maximum length, including separators. */
  length: number;
  titleKey: TranslationKey;
  haveNoneKey: TranslationKey;
  registerWithoutKey: TranslationKey;
};

export const personalIdTexts: Record<SsnType, PersonalIdTexts> = {
  [SsnType.SWEDISH_PERSONNUMBER]: {
    placeholder: 'YYMMDD-NNNN',
    length: 11,
    titleKey: 'personalData:personalIdNumber',
    haveNoneKey: 'personalData:noSwedishNumber',
    registerWithoutKey: 'personalData:registerWithoutSSN',
  },
  [SsnType.DANISH_CPR]: {
    placeholder: 'DDMMYYSSSS',
    length: 10,
    titleKey: 'personalData:enterCentralPersonRegisterNumber',
    haveNoneKey: 'personalData:dontHaveCentralPersonRegisterNumber',
    registerWithoutKey: 'personalData:registerWithoutCPR',
  },
  [SsnType.CROATIA_OIB]: {
    placeholder: '00000000000',
    length: 11,
    titleKey: 'personalData:enterYourOIBNumber',
    haveNoneKey: 'personalData:dontHaveAnOIBNumber',
    registerWithoutKey: 'personalData:registerWithoutOIB',
  },
};

/** Returns the type of personal number that a facility asks for. If it asks for none, returns the Swedish type. */
export const getSsnType = (facility: FacilityLocation) => {
  if (isFacilityInDenmark(facility) && feature(Feature.PBS).enabled) return SsnType.DANISH_CPR;
  if (isFacilityInCroatia(facility) && feature(Feature.OIB).enabled) return SsnType.CROATIA_OIB;
  return SsnType.SWEDISH_PERSONNUMBER;
};

/** Whether the facility asks for a personal number at all. `getSsnType` can't answer that, because it always returns a
 * type. */
export const isEligibleForPersonalId = (facility: FacilityLocation) =>
  isFacilityInSweden(facility) || getSsnType(facility) !== SsnType.SWEDISH_PERSONNUMBER;

/** Reads the birth date from a Danish or Swedish personal number. Other numbers contain none, so it returns `fallback`. */
export const getBirthDateFromPersonalId = (
  facility: FacilityLocation,
  personalId: string,
  fallback?: string | null,
) => {
  if (isFacilityInDenmark(facility)) return getBirthDateFromCPR(personalId.replaceAll('-', ''));
  if (isFacilityInSweden(facility)) return getBirthDateFromSwedishId(personalId);
  return fallback || null;
};
