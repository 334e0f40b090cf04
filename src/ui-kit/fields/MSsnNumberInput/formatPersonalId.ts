import { SsnType } from '@/foundation/config/enums';

const HYPHEN_POSITION = 6;
const digitCounts: Record<SsnType, number> = {
  [SsnType.SWEDISH_PERSONNUMBER]: 10,
  [SsnType.DANISH_CPR]: 10,
  [SsnType.CROATIA_OIB]: 11,
};

/** Whether a Swedish number is typed in its long form, which begins with the century (19900305… instead of 900305…).
 *
 * 1990… must be a long form, because there is no month 90. 2005… could be either, and counts as a short form until it
 * has more than ten digits. */
const startsWithCentury = (digits: string) =>
  /^(19|20)/.test(digits) && (Number(digits.slice(2, 4)) > 12 || digits.length > 10);

/** Formats a long form that is still being typed. Keeps all digits, because the first ten of them could look like the
 * complete number of another person. */
const formatPartialLongForm = (digits: string) =>
  digits.length === 11 ? `${digits.slice(0, 8)}-${digits.slice(8)}` : digits;

/** Formats a personal number while the member types it. Only keeps digits, and only as many as the type allows. A
 * Swedish number also gets a hyphen and loses its century: "199003051234" becomes "900305-1234". */
export const formatPersonalId = (typed: string, ssnType = SsnType.SWEDISH_PERSONNUMBER) => {
  const allDigits = typed.replace(/\D/g, '');
  if (ssnType !== SsnType.SWEDISH_PERSONNUMBER) return allDigits.slice(0, digitCounts[ssnType]);

  const isLongForm = startsWithCentury(allDigits);
  // The century stays until the number is complete.
  if (isLongForm && allDigits.length < 12) return formatPartialLongForm(allDigits);
  const digits = (isLongForm ? allDigits.slice(2) : allDigits).slice(0, digitCounts[ssnType]);
  // Checks `typed`, which includes the hyphen, so that deleting the last digit of "900305-1" leaves "900305-".
  if (typed.length <= HYPHEN_POSITION) return digits;
  return `${digits.slice(0, HYPHEN_POSITION)}-${digits.slice(HYPHEN_POSITION)}`;
};
