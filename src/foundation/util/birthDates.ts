import { getAPIDateFormat, getCurrentYear } from './dates';
import { dayjs } from './dayjs';

const getBirthDate = (year: string, month: string, day: string) => {
  const date = `${year}-${month}-${day}`;
  return dayjs(date, getAPIDateFormat(), true).isValid() ? date : null;
};

const getCenturyFromCPR = (centuryDigit: number, yearDigits: number) => {
  if (centuryDigit <= 3) return 19;
  if (centuryDigit >= 5 && centuryDigit <= 8) return yearDigits <= 57 ? 20 : 18;
  return yearDigits <= 36 ? 20 : 19;
};

export const getYearOfBirthFromCPR = (centuryDigit: number, yearDigits: number) =>
  String(getCenturyFromCPR(centuryDigit, yearDigits) * 100 + yearDigits);

/** Reads a Danish number: ten characters, day, month and year first. */
export const getBirthDateFromCPR = (cpr: string) => {
  if (cpr.length !== 10) return null;
  const year = getYearOfBirthFromCPR(Number(cpr[6]), Number(cpr.slice(4, 6)));
  return getBirthDate(year, cpr.slice(2, 4), cpr.slice(0, 2));
};

/** Reads a Swedish number as it is typed, `YYMMDD-NNNN`; from the age of 100 it has a plus in place of the dash. */
export const getBirthDateFromSwedishId = (personalNumber: string) => {
  const separator = personalNumber.includes('-') ? '-' : '+';
  const [digits = ''] = personalNumber.split(separator);
  if (personalNumber.length !== 11 || digits.length !== 6) return null;
  const currentYear = getCurrentYear();
  const yearDigits = Number(digits.slice(0, 2));
  const centuriesAgo = Number(yearDigits > currentYear % 100) + Number(separator === '+');
  const year = (Math.floor(currentYear / 100) - centuriesAgo) * 100 + yearDigits;
  return getBirthDate(String(year), digits.slice(2, 4), digits.slice(4));
};
