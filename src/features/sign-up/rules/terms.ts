import { DEFAULT_AGE } from '@/foundation/config/constants';
import { dayjs } from '@/foundation/util/dayjs';
import { getAge } from './getBirthDateError';

/** Whether somebody has to accept the terms: for the first time, or again because they have changed. */
export const mustAcceptTerms = (acceptedAt: string | null | undefined, termsChangedOn: string | null | undefined) =>
  !acceptedAt || Boolean(termsChangedOn && dayjs(acceptedAt).isBefore(String(termsChangedOn)));

/** Whether the applicant is too young to accept the terms alone. False if the birth date is unknown. */
export const needsParentalConsent = (birthDate: string | null | undefined, ageOfConsent: number | null | undefined) =>
  Boolean(birthDate) && getAge(birthDate ?? '') < (ageOfConsent || DEFAULT_AGE);
