import { SsnInputFieldStatus, SsnType } from '@/foundation/config/enums';
import type { SsnValidationResult } from '@/foundation/models/records';
import type { AppErrorCode, FieldError } from '@/foundation/util/errors';

const LENGTH_OF_BIRTH_DATE = 6;

/** Adds the hyphen after the birth date. The server requires it, but the input field removes it from Danish numbers.
 * Croatian numbers (OIB) contain neither a birth date nor a hyphen. */
export const formatPersonalIdForServer = (personalId: string, type: SsnType) => {
  const needsNoHyphen = type === SsnType.CROATIA_OIB || personalId.includes('-');
  if (needsNoHyphen || personalId.length <= LENGTH_OF_BIRTH_DATE) return personalId;
  return `${personalId.slice(0, LENGTH_OF_BIRTH_DATE)}-${personalId.slice(LENGTH_OF_BIRTH_DATE)}`;
};

/** Converts the result of a validation to the status that a lookup in the Swedish population register would return. */
export const getPersonalIdStatus = (result?: SsnValidationResult) => {
  if (result?.existsInVyr) return SsnInputFieldStatus.EXISTS_IN_VYR;
  return result?.isValid ? SsnInputFieldStatus.FOUND : SsnInputFieldStatus.NOT_FOUND;
};

/** The part of the `subscription` slice with the outcome of the latest check of a personal number. */
type PersonalIdCheck = {
  subscriptionStatus: string | null;
  ssnFieldErrors?: Pick<FieldError, 'errorCode'>[];
  errorOnFetchingLookupCustomer: string | null;
  errorOnValidatingSSN: string | null;
};

/** Returns the error code of the latest check of a personal number, or null. */
export const getPersonalIdError = (check: PersonalIdCheck) => {
  if (check.subscriptionStatus === SsnInputFieldStatus.EXISTS_IN_VYR) {
    return 'CUSTOM_SSN_ALREADY_REGISTERED' satisfies AppErrorCode;
  }
  const errorCode = check.errorOnFetchingLookupCustomer ?? check.errorOnValidatingSSN;
  return errorCode && (check.ssnFieldErrors?.[0]?.errorCode ?? errorCode);
};
