import { SsnInputFieldStatus, SsnType } from '@/foundation/config/enums';
import type { SsnValidationResult } from '@/foundation/models/records';
import type { FieldError, OwnErrorCode } from '@/foundation/util/errors';

const LENGTH_OF_BIRTH_DATE = 6;

/** The server wants the hyphen after the birth date, which members may leave out. An OIB holds no birth date. */
export const getPersonalIdToSend = (personalId: string, type: SsnType) => {
  const isAsWanted = type === SsnType.CROATIA_OIB || personalId.includes('-');
  if (isAsWanted || personalId.length <= LENGTH_OF_BIRTH_DATE) return personalId;
  return `${personalId.slice(0, LENGTH_OF_BIRTH_DATE)}-${personalId.slice(LENGTH_OF_BIRTH_DATE)}`;
};

export const getPersonalIdStatus = (result?: SsnValidationResult) => {
  if (result?.existsInVyr) return SsnInputFieldStatus.EXISTS_IN_VYR;
  return result?.isValid ? SsnInputFieldStatus.FOUND : SsnInputFieldStatus.NOT_FOUND;
};

type Answer = {
  subscriptionStatus: string | null;
  ssnFieldErrors?: Pick<FieldError, 'errorCode'>[];
  errorOnFetchingLookupCustomer: string | null;
  errorOnValidatingSSN: string | null;
};

/** What the register and the club have against the personal id that they were asked for last. */
export const getPersonalIdError = (answer: Answer) => {
  if (answer.subscriptionStatus === SsnInputFieldStatus.EXISTS_IN_VYR) {
    return 'CUSTOM_SSN_ALREADY_REGISTERED' satisfies OwnErrorCode;
  }
  const failure = answer.errorOnFetchingLookupCustomer ?? answer.errorOnValidatingSSN;
  return failure && (answer.ssnFieldErrors?.[0]?.errorCode ?? failure);
};
