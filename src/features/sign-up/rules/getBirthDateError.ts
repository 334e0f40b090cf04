/*
 * Decides whether somebody's age allows them to buy a membership. `getAgeLimits` picks the limits
 * from the settings, and its result fits straight into `getBirthDateError`, which returns the
 * first problem it finds. Ages are full years up to the current time.
 */
import { MAX_AGE } from '@/foundation/config/constants';
import { CustomerTypes } from '@/foundation/config/enums';
import type { SubscriptionProduct } from '@/foundation/models/records';
import { getAPIDateFormat } from '@/foundation/util/dates';
import { dayjs } from '@/foundation/util/dayjs';
import type { AppErrorCode, ErrorOptions } from '@/foundation/util/errors';
import { isAutogiroEnabled } from '@/ui-kit/rules/debitMethod';

type OptionalNumber = number | null | undefined;
/**
 * A limit that is null, undefined or 0 isn't checked.
 */
export type AgeLimits = { minAge?: OptionalNumber; maxAge?: OptionalNumber };

/**
 * Doesn't parse strictly, so check the format first, as `getBirthDateError` does.
 */
export const getAge = (birthDate: string) => dayjs().diff(dayjs(birthDate, getAPIDateFormat()), 'year');

type Settings = {
  /**
   * Takes the place of `registerCustomerMinAge` if the membership can use Autogiro, unless it is
   * null, undefined or 0.
   */
  signAutogiroMinAge: OptionalNumber;
  registerCustomerMinAge: OptionalNumber;
  youthMaxAge: OptionalNumber;
};

/** Returns the minimum and maximum age for buying this membership. Only the youth customer type has a maximum. */
export const getAgeLimits = (
  subscription: Pick<SubscriptionProduct, 'debitMethod'> | null,
  customerType: number | undefined,
  { signAutogiroMinAge, registerCustomerMinAge, youthMaxAge }: Settings,
): AgeLimits => ({
  minAge: (isAutogiroEnabled(subscription) && signAutogiroMinAge) || registerCustomerMinAge,
  maxAge: customerType === CustomerTypes.YOUTH ? youthMaxAge : undefined,
});

type BirthDateError = { code: AppErrorCode; options?: ErrorOptions };

/** Returns why somebody with this birth date can't sign up, or null if they can. */
export const getBirthDateError = (
  birthDate: string | null | undefined,
  { minAge, maxAge }: AgeLimits = {},
): BirthDateError | null => {
  if (!birthDate) return { code: 'CUSTOM_MISSING_DATE_OF_BIRTH' };
  // `true` demands an exact match with the format, so 1990-02-30 is rejected instead of becoming a
  // day in March.
  const date = dayjs(birthDate, getAPIDateFormat(), true);
  if (!date.isValid()) return { code: 'CUSTOM_DATE_INVALID' };
  // Compares with the current moment, so today's date passes once midnight is over.
  if (!date.isBefore(dayjs())) return { code: 'CUSTOM_DATE_INVALID_FUTURE_DATE' };
  const age = getAge(birthDate);
  // `MAX_AGE` itself is already too old, whereas `maxAge` and `minAge` below are both allowed
  // ages.
  if (age >= MAX_AGE) return { code: 'CUSTOM_DATE_INVALID_TOO_OLD_DATE' };
  if (maxAge && age > maxAge) return { code: 'CUSTOM_MAX_YOUTH_DATE_OF_BIRTH', options: { maxAge } };
  if (minAge && age < minAge) return { code: 'CUSTOM_AUTOGIRO_AGE_DATE_OF_BIRTH', options: { minAge } };
  return null;
};
