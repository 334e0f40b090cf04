import { getAPIDateFormat, getCurrentYear } from './dates';
import { dayjs } from './dayjs';

const toValidDate = (year: string, month: string, day: string) => {
  const date = `${year}-${month}-${day}`;
  return dayjs(date, getAPIDateFormat(), true).isValid() ? date : null;
};

/** Returns the first two digits of the birth year. A Danish personal number encodes them in its seventh digit, whose
 * meaning depends on the last two digits of the year. */
const getCenturyFromCPR = (centuryDigit: number, yearDigits: number) => {
  if (centuryDigit <= 3) return 19;
  if (centuryDigit >= 5 && centuryDigit <= 8) return yearDigits <= 57 ? 20 : 18;
  return yearDigits <= 36 ? 20 : 19;
};

export const getYearOfBirthFromCPR = (centuryDigit: number, yearDigits: number) =>
  String(getCenturyFromCPR(centuryDigit, yearDigits) * 100 + yearDigits);

/** Reads the birth date from a Danish personal number: ten characters that begin with DDMMYY. */
export const getBirthDateFromCPR = (cpr: string) => {
  if (cpr.length !== 10) return null;
  const year = getYearOfBirthFromCPR(Number(cpr[6]), Number(cpr.slice(4, 6)));
  return toValidDate(year, cpr.slice(2, 4), cpr.slice(0, 2));
};

/** Reads the birth date from a Swedish personal number, `YYMMDD-NNNN`. A plus instead of the dash means that the person
 * is 100 or older. */
export const getBirthDateFromSwedishId = (personalNumber: string) => {
  const separator = personalNumber.includes('-') ? '-' : '+';
  const [birthDigits = ''] = personalNumber.split(separator);
  if (personalNumber.length !== 11 || birthDigits.length !== 6) return null;
  const currentYear = getCurrentYear();
  const yearDigits = Number(birthDigits.slice(0, 2));
  // One century back if the birth year would be in the future, and another one for a plus.
  const centuriesAgo = Number(yearDigits > currentYear % 100) + Number(separator === '+');
  const year = (Math.floor(currentYear / 100) - centuriesAgo) * 100 + yearDigits;
  return toValidDate(String(year), birthDigits.slice(2, 4), birthDigits.slice(4));
};
