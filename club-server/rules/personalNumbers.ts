import type { CountryCode, Day, PersonLookupResult, Sex, SsnValidationResult } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuseField } from '../core/httpErrors';
import { isDay } from '../core/time';

/** How a country writes a personal number, hyphens aside. `sexDigit` is the one that is odd for men. */
const forms: Record<CountryCode, { pattern: RegExp; sexDigit?: number; hasNoDate?: boolean }> = {
  SE: { pattern: /^(?<century>\d\d)?(?<year>\d\d)(?<month>\d\d)(?<day>\d\d)\d{4}$/, sexDigit: -2 },
  DK: { pattern: /^(?<day>\d\d)(?<month>\d\d)(?<year>\d\d)\d{4}$/, sexDigit: -1 },
  NO: { pattern: /^(?<day>\d\d)(?<month>\d\d)(?<year>\d\d)\d{5}$/ },
  HR: { pattern: /^\d{11}$/, hasNoDate: true },
};

const digitsOf = (ssn: string) => ssn.replace(/[\s+-]/g, '');

/** Two digits mean the latest such year that has begun. */
const centuryOf = (year: string, today: Day) => {
  const thisCentury = Number(today.slice(0, 2));
  return year <= today.slice(2, 4) ? thisCentury : thisCentury - 1;
};

/** What a number tells about its owner; undefined when it is not complete or holds no date. */
function readNumber(ssn: string, country: CountryCode, today: Day): { birthDate?: Day; sex?: Sex } | undefined {
  const { pattern, sexDigit, hasNoDate } = forms[country];
  const digits = digitsOf(ssn);
  const match = pattern.exec(digits);
  if (!match) return undefined;
  if (hasNoDate) return {};
  const { century, year = '', month, day } = match.groups ?? {};
  const birthDate = `${century ?? centuryOf(year, today)}${year}-${month}-${day}`;
  if (!isDay(birthDate)) return undefined;
  if (!sexDigit) return {};
  return { birthDate, sex: Number(digits.at(sexDigit)) % 2 ? 'male' : 'female' };
}

const countryAt = ({ records }: Club, facility: number | undefined): CountryCode =>
  records.facilities.find(facility)?.location ?? 'SE';

/** The code of a number that is wrong where the facility stands. */
export function wrongNumberCode(club: Club, ssn: string, facility: number | undefined) {
  const country = countryAt(club, facility);
  return readNumber(ssn, country, club.clock.today()) ? undefined : (`SSN_INVALID_${country}` as const);
}

/** The birth date that a number tells, where it tells one. */
export const birthDateIn = (club: Club, ssn: string, facility: number | undefined) =>
  readNumber(ssn, countryAt(club, facility), club.clock.today())?.birthDate;

export const isSameNumber = (one: string, other: string | null) =>
  other !== null && digitsOf(one).slice(-10) === digitsOf(other).slice(-10);

const belongsToMember = ({ records }: Club, ssn: string) =>
  records.members.all().some((member) => isSameNumber(ssn, member.ssn));

const neighbour: PersonLookupResult['data'] = {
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

/** The last digit chooses the answer, so that each can be had without preparation. */
export function lookUpPerson(club: Club, ssn: string, facility: number | undefined): PersonLookupResult {
  if (wrongNumberCode(club, ssn, facility)) return { status: 'SSN_INVALID_SE' };
  if (belongsToMember(club, ssn)) return { status: 'EXISTS_IN_VYR' };
  const lastDigit = Number(ssn.at(-1));
  if (lastDigit === 0) refuseField('ssn', 'SSN_INVALID_SE');
  if (lastDigit <= 4) return { status: 'FOUND', data: neighbour };
  return { status: lastDigit <= 8 ? 'NOT_FOUND' : 'NOT_ACTIVATED' };
}

export function validateNumber(club: Club, ssn: string, facility: number | undefined): SsnValidationResult {
  const wrong = wrongNumberCode(club, ssn, facility);
  if (wrong) refuseField('ssn', wrong);
  if (belongsToMember(club, ssn)) return { isValid: true, existsInVyr: true };
  if (ssn.endsWith('0')) return { isValid: false, existsInVyr: false };
  return { isValid: true, existsInVyr: false, ...readNumber(ssn, countryAt(club, facility), club.clock.today()) };
}
