import type { CountryCode, Day, PersonLookupResult, Sex, SsnValidationResult } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwFieldError } from '../core/httpErrors';
import { isDay } from '../core/time';

/** The format of each country's personal numbers, without separators. `sexDigit` is the position, from the end, of the
 * digit that is odd for men. */
const numberFormats: Record<CountryCode, { pattern: RegExp; sexDigit?: number; hasNoDate?: boolean }> = {
  SE: { pattern: /^(?<century>\d\d)?(?<year>\d\d)(?<month>\d\d)(?<day>\d\d)\d{4}$/, sexDigit: -2 },
  DK: { pattern: /^(?<day>\d\d)(?<month>\d\d)(?<year>\d\d)\d{4}$/, sexDigit: -1 },
  NO: { pattern: /^(?<day>\d\d)(?<month>\d\d)(?<year>\d\d)\d{5}$/ },
  HR: { pattern: /^\d{11}$/, hasNoDate: true },
};

const removeSeparators = (ssn: string) => ssn.replace(/[\s+-]/g, '');

/** Returns the first two digits of a birth year from the last two. Assumes that nobody is 100 years old or more. */
const getCentury = (year: string, today: Day) => {
  const thisCentury = Number(today.slice(0, 2));
  return year <= today.slice(2, 4) ? thisCentury : thisCentury - 1;
};

/** Returns the birth date and the sex that a personal number contains, or undefined if the number is invalid. Norwegian
 * and Croatian numbers are only checked: if they are valid, returns an empty object. */
function parsePersonalNumber(
  ssn: string,
  country: CountryCode,
  today: Day,
): { birthDate?: Day; sex?: Sex } | undefined {
  const { pattern, sexDigit, hasNoDate } = numberFormats[country];
  const digits = removeSeparators(ssn);
  const match = pattern.exec(digits);
  if (!match) return undefined;
  if (hasNoDate) return {}; // a Croatian number
  const { century, year = '', month, day } = match.groups ?? {};
  const birthDate = `${century ?? getCentury(year, today)}${year}-${month}-${day}`;
  if (!isDay(birthDate)) return undefined;
  if (!sexDigit) return {}; // a Norwegian number
  return { birthDate, sex: Number(digits.at(sexDigit)) % 2 ? 'male' : 'female' };
}

const getCountry = ({ records }: Club, facilityId: number | undefined): CountryCode =>
  records.facilities.find(facilityId)?.location ?? 'SE';

/** Returns the error code for a number that is invalid in the facility's country, or undefined. */
export function getPersonalNumberError(club: Club, ssn: string, facilityId: number | undefined) {
  const country = getCountry(club, facilityId);
  return parsePersonalNumber(ssn, country, club.clock.today()) ? undefined : (`SSN_INVALID_${country}` as const);
}

/** Returns the birth date that a Swedish or Danish number contains, and undefined for other countries. */
export const parseBirthDate = (club: Club, ssn: string, facilityId: number | undefined) =>
  parsePersonalNumber(ssn, getCountry(club, facilityId), club.clock.today())?.birthDate;

/** Compares only the last ten digits, because Swedish numbers are also written without the century. */
export const isSamePersonalNumber = (one: string, other: string | null) =>
  other !== null && removeSeparators(one).slice(-10) === removeSeparators(other).slice(-10);

const belongsToMember = ({ records }: Club, ssn: string) =>
  records.members.all().some((member) => isSamePersonalNumber(ssn, member.ssn));

const foundPerson: PersonLookupResult['data'] = {
  firstName: 'Frida',
  lastName: 'Fernleaf',
  sex: 'female',
  shippingAddress: {
    street: 'Otter Street 12',
    postalCode: '10001',
    city: 'Otterby',
    country: { alpha2: 'SE', name: 'Sweden' },
  },
  mobilePhone: { number: '0701740620', countryCode: 46 },
};

/** Looks up a person in the population register. For numbers that belong to no member, the last digit selects the
 * result, so that tests and developers can get every possible one. */
export function lookUpPerson(club: Club, ssn: string, facilityId: number | undefined): PersonLookupResult {
  // Despite its name, this status is returned for every country.
  if (getPersonalNumberError(club, ssn, facilityId)) return { status: 'SSN_INVALID_SE' };
  if (belongsToMember(club, ssn)) return { status: 'EXISTS_IN_VYR' };
  const lastDigit = Number(ssn.at(-1));
  if (lastDigit === 0) throwFieldError('ssn', 'SSN_INVALID_SE');
  if (lastDigit <= 4) return { status: 'FOUND', data: foundPerson };
  return { status: lastDigit <= 8 ? 'NOT_FOUND' : 'NOT_ACTIVATED' };
}

/** Validates a personal number. For tests, a number that ends in 0 is invalid, unless it belongs to a member. */
export function validatePersonalNumber(club: Club, ssn: string, facilityId: number | undefined): SsnValidationResult {
  const errorCode = getPersonalNumberError(club, ssn, facilityId);
  if (errorCode) throwFieldError('ssn', errorCode);
  if (belongsToMember(club, ssn)) return { isValid: true, existsInVyr: true };
  if (ssn.endsWith('0')) return { isValid: false, existsInVyr: false };
  return {
    isValid: true,
    existsInVyr: false,
    ...parsePersonalNumber(ssn, getCountry(club, facilityId), club.clock.today()),
  };
}
