import { SsnType } from '@/foundation/config/enums';

const HYPHEN_POSITION = 6;
const digitCounts: Record<SsnType, number> = {
  [SsnType.SWEDISH_PERSONNUMBER]: 10,
  [SsnType.DANISH_CPR]: 10,
  [SsnType.CROATIA_OIB]: 11,
};

/** The Swedish hyphen comes with the seventh character, and stays while there are as many. */
export const maskPersonalId = (typed: string, ssnType = SsnType.SWEDISH_PERSONNUMBER) => {
  const digits = typed.replace(/\D/g, '').slice(0, digitCounts[ssnType]);
  const hasHyphen = ssnType === SsnType.SWEDISH_PERSONNUMBER && typed.length > HYPHEN_POSITION;
  return hasHyphen ? `${digits.slice(0, HYPHEN_POSITION)}-${digits.slice(HYPHEN_POSITION)}` : digits;
};
