import { useState } from 'react';
import { getPersonalIdError } from '@/features/accounts/rules/personalId';
import { clearPersonalData, clearSSNData, setIDontHaveSSN } from '@/features/accounts/store/subscription/actions';
import { checkPersonalId } from '@/features/accounts/store/subscription/operations';
import { SsnInputFieldStatus, SsnType } from '@/foundation/config/enums';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { type AppErrorCode, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { usePersonalId } from '@/ui-kit/rules/usePersonalId';
import { getBirthDateError } from '../../rules/getBirthDateError';
import { getKnownPersonalId, getPersonalIdNeed } from '../../rules/getPersonalIdNeed';
import type { Identity } from '../../rules/registration';
import { useAgeLimits } from './useAgeLimits';
import type { Applicant } from './useApplicant';

const acceptedStatuses: (string | null)[] = [
  SsnInputFieldStatus.FOUND,
  SsnInputFieldStatus.NOT_FOUND,
  SsnInputFieldStatus.NOT_ACTIVATED,
];

type Options = Applicant & {
  /** True if only an account is created. A membership that was selected earlier is then ignored. */
  isAccountOnly: boolean;
  onNext: (identity: Identity) => void;
};

/** Identifies the applicant by a personal number, which the server checks after every change, or only by a birth
 * date. */
export function useIdentityForm({ isAccountOnly, isMember, profile, onNext }: Options) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const subscription = useAppSelector((state) => (isAccountOnly ? null : state.subscription.selectedSubscription));
  const previousEntries = useAppSelector((state) => state.subscription.personalDataFilledValues);
  const hasNoId = useAppSelector((state) => state.subscription.iDontHaveSSN);
  const idStatus = useAppSelector((state) => state.subscription.subscriptionStatus);
  const idOfEarlierAttempt = useAppSelector((state) => state.subscription.requestedAccount?.ssn);
  const idCheckError = useAppSelector((state) => getPersonalIdError(state.subscription));
  const personalIdType = usePersonalId(facility);
  const registerCustomerMinAge = useSetting('registerCustomerMinAge', facility?.id);
  const ageLimits = useAgeLimits(isAccountOnly);
  const isAlwaysRequired = Boolean(useSetting('requireSsnForCustomerRegistration', facility?.id));
  const canChangeBirthDate = Boolean(useSetting('changeBirthDateOnWeb', profile?.businessUnit?.id));

  const [typedId, setTypedId] = useState<string>();
  const [pickedDate, setPickedDate] = useState<string>();
  const [hasLeftField, setHasLeftField] = useState(false);
  const [hasPressedNext, setHasPressedNext] = useState(false);

  const memberPersonalId = getKnownPersonalId(profile, facility);
  const initialId = memberPersonalId || previousEntries?.personalIdNumber || undefined;
  const idNeed = getPersonalIdNeed({ facility, subscription, isMember, initialId, isAlwaysRequired });
  const isIdRequired = idNeed === 'REQUIRED' || (idNeed === 'OPTIONAL' && !hasNoId);
  const personalId = typedId ?? initialId ?? '';
  const isIdComplete = personalId.length === personalIdType.getPersonalIdLength();

  // The store keeps a missing birth date as "-".
  const previousDate = previousEntries?.birthDate === '-' ? null : previousEntries?.birthDate;
  const selectedDate = pickedDate ?? previousDate ?? profile?.birthDate;
  const dateFromId = personalIdType.getBirthDateFromPersonalId(personalId, selectedDate);
  /** The birth date is read from the personal number if the number has just been typed, or if no date is known yet. */
  const isDateFromId = isIdRequired && (typedId !== undefined || !selectedDate);
  const birthDate = (isDateFromId ? dateFromId : selectedDate) || null;

  // These numbers need no check: the one from the profile or an earlier visit, and the one of a failed attempt to
  // create an account. The server may have created that account after all, and would then report its number as taken.
  const isIdTrusted = Boolean(personalId) && [initialId, idOfEarlierAttempt].includes(personalId);
  const needsIdCheck = typedId !== undefined && !isIdTrusted;
  /** If a Swedish number is invalid, the server returns only this status and no error. */
  const invalidStatus = idStatus === SsnInputFieldStatus.SSN_INVALID_SE ? idStatus : null;
  const serverError = needsIdCheck ? (idCheckError ?? invalidStatus) : null;
  const isIdAccepted = isIdTrusted || (needsIdCheck && acceptedStatuses.includes(idStatus) && !serverError);
  const idError = personalId ? serverError : ('CUSTOM_MISSING_PERSONAL_ID' satisfies AppErrorCode);
  const showsIdError = hasPressedNext || hasLeftField || (isIdComplete && Boolean(serverError));
  const dateError = getBirthDateError(birthDate, ageLimits);
  const showsDateError = hasPressedNext || Boolean(birthDate);

  const idMessage = isIdRequired && showsIdError && idError ? t(`errors:${idError}`) : null;
  const dateMessage = showsDateError && dateError ? t(`errors:${dateError.code}`, dateError.options ?? {}) : null;

  const isIdentified = isIdRequired ? isIdAccepted : Boolean(birthDate);
  /** The check itself has failed, so Next repeats it. */
  const hasIdCheckFailed = isIdRequired && serverError === SOMETHING_WENT_WRONG;
  /** Swedish and Danish numbers contain the birth date, Croatian ones don't. */
  const isDateFixedById = isIdRequired && personalIdType.ssnType !== SsnType.CROATIA_OIB;
  const isDateFixedByProfile = Boolean(profile?.birthDate) && !canChangeBirthDate;
  const checkId = (id: string) => facility && void dispatch(checkPersonalId(id, facility));

  return {
    personalIdType,
    isIdRequired,
    isIdOptional: idNeed === 'OPTIONAL',
    hasNoId,
    toggleHasNoId: () => {
      dispatch(clearSSNData());
      dispatch(setIDontHaveSSN());
      setTypedId(undefined);
      // Empty rather than undefined, so that no previous date appears.
      setPickedDate('');
    },
    personalId,
    isIdLocked: Boolean(memberPersonalId),
    idMessage,
    onBlurIdField: () => setHasLeftField(true),
    changeId: (text: string) => {
      // The previous entries may belong to somebody else. The birth date stays until the new number changes it.
      dispatch(clearPersonalData());
      setTypedId(text);
      setPickedDate(birthDate ?? undefined);
      if (text) checkId(text);
      else dispatch(clearSSNData());
    },
    birthDate,
    pickBirthDate: setPickedDate,
    isBirthDateLocked: isDateFixedById || isDateFixedByProfile,
    dateMessage,
    minAge: String(registerCustomerMinAge || 0),
    canGoNext: hasIdCheckFailed || (isIdentified && !dateMessage),
    next: () => {
      if (hasIdCheckFailed) return checkId(personalId);
      setHasPressedNext(true);
      if (dateError || (isIdRequired && !isIdAccepted)) return;
      onNext({ personalIdNumber: isIdRequired ? personalId : '', birthDate });
    },
  };
}
