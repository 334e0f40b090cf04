import { SsnType } from '@/foundation/config/enums';
import { Feature, feature } from '@/foundation/config/features';
import { getBirthDateFromCPR, getBirthDateFromSwedishId } from '@/foundation/util/birthDates';
import type { TranslationKey } from '@/translations/tables';
import { isFacilityInCroatia, isFacilityInDenmark, isFacilityInSweden, type Located } from './facilityCountry';

type PersonalId = {
  placeholder: string;
  /** Separators count. */
  length: number;
  title: TranslationKey;
  haveNone: TranslationKey;
  registerWithout: TranslationKey;
};

export const personalIds: Record<SsnType, PersonalId> = {
  [SsnType.SWEDISH_PERSONNUMBER]: {
    placeholder: 'YYMMDD-NNNN',
    length: 11,
    title: 'personalData:personalIdNumber',
    haveNone: 'personalData:noSwedishNumber',
    registerWithout: 'personalData:registerWithoutSSN',
  },
  [SsnType.DANISH_CPR]: {
    placeholder: 'DDMMYYSSSS',
    length: 10,
    title: 'personalData:enterCentralPersonRegisterNumber',
    haveNone: 'personalData:dontHaveCentralPersonRegisterNumber',
    registerWithout: 'personalData:registerWithoutCPR',
  },
  [SsnType.CROATIA_OIB]: {
    placeholder: '00000000000',
    length: 11,
    title: 'personalData:enterYourOIBNumber',
    haveNone: 'personalData:dontHaveAnOIBNumber',
    registerWithout: 'personalData:registerWithoutOIB',
  },
};

export const getSsnType = (facility: Located) => {
  if (isFacilityInDenmark(facility) && feature(Feature.PBS).enabled) return SsnType.DANISH_CPR;
  if (isFacilityInCroatia(facility) && feature(Feature.OIB).enabled) return SsnType.CROATIA_OIB;
  return SsnType.SWEDISH_PERSONNUMBER;
};

/** Elsewhere the Swedish texts stand in, but nobody is asked for a number. */
export const isEligibleForPersonalId = (facility: Located) =>
  isFacilityInSweden(facility) || getSsnType(facility) !== SsnType.SWEDISH_PERSONNUMBER;

export const getBirthDateFromPersonalId = (facility: Located, personalId: string, fallback?: string | null) => {
  if (isFacilityInDenmark(facility)) return getBirthDateFromCPR(personalId.replaceAll('-', ''));
  if (isFacilityInSweden(facility)) return getBirthDateFromSwedishId(personalId);
  return fallback || null;
};
