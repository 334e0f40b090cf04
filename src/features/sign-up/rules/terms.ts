import { DEFAULT_AGE } from '@/foundation/config/constants';
import { dayjs } from '@/foundation/util/dayjs';
import { getAge } from './getBirthDateError';

/** Terms are accepted once, unless the club has new ones since a day that it names. */
export const areTermsAsked = (acceptedAt: string | null | undefined, renewedOn: string | null | undefined) =>
  !acceptedAt || Boolean(renewedOn && dayjs(acceptedAt).isBefore(String(renewedOn)));

/** Whose age is not known is not asked for a guardian. */
export const isGuardianNeeded = (birthDate: string | null | undefined, ageOfConsent: number | null | undefined) =>
  Boolean(birthDate) && getAge(birthDate ?? '') < (ageOfConsent || DEFAULT_AGE);
