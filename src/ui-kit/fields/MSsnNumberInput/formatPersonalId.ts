import { SsnType } from '@/foundation/config/enums';

const HYPHEN_POSITION = 6;
const digitCounts: Record<SsnType, number> = {
  [SsnType.SWEDISH_PERSONNUMBER]: 10,
  [SsnType.DANISH_CPR]: 10,
  [SsnType.CROATIA_OIB]: 11,
};

/** Many Swedes begin with the century. Told by a month that is none, or by more digits than the short form has. */
const startsWithCentury = (digits: string) =>
  /^(19|20)/.test(digits) && (Number(digits.slice(2, 4)) > 12 || digits.length > 10);

/** While the long form is typed it must not look complete: cut off, it would be somebody else's number. */
const maskLongForm = (digits: string) =>
  digits.length === 11 ? `${digits.slice(0, 8)}-${digits.slice(8)}` : digits.slice(0, 11);

/** The Swedish hyphen comes with the seventh character, and stays while there are as many. */
export const maskPersonalId = (typed: string, ssnType = SsnType.SWEDISH_PERSONNUMBER) => {
  const allDigits = typed.replace(/\D/g, '');
  if (ssnType !== SsnType.SWEDISH_PERSONNUMBER) return allDigits.slice(0, digitCounts[ssnType]);
  const isLong = startsWithCentury(allDigits);
  if (isLong && allDigits.length < 12) return maskLongForm(allDigits);
  const digits = (isLong ? allDigits.slice(2) : allDigits).slice(0, digitCounts[ssnType]);
  return typed.length > HYPHEN_POSITION
    ? `${digits.slice(0, HYPHEN_POSITION)}-${digits.slice(HYPHEN_POSITION)}`
    : digits;
};
