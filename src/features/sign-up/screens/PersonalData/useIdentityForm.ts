import { useState } from 'react';
import { getPersonalIdError } from '@/features/accounts/rules/personalId';
import { clearPersonalData, clearSSNData, setIDontHaveSSN } from '@/features/accounts/store/subscription/actions';
import { checkPersonalId } from '@/features/accounts/store/subscription/operations';
import { SsnInputFieldStatus, SsnType } from '@/foundation/config/enums';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { type OwnErrorCode, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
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
  /** An account alone, for which no membership counts that may have been looked at before. */
  createUser: boolean;
  onNext: (identity: Identity) => void;
};

/** Finds out who signs up: by a personal number, about which every change asks the club, or by a birth date alone. */
export function useIdentityForm({ createUser, isMember, profile, onNext }: Options) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const subscription = useAppSelector((state) => (createUser ? null : state.subscription.selectedSubscription));
  const filled = useAppSelector((state) => state.subscription.personalDataFilledValues);
  const hasNoId = useAppSelector((state) => state.subscription.iDontHaveSSN);
  const status = useAppSelector((state) => state.subscription.subscriptionStatus);
  const sentId = useAppSelector((state) => state.subscription.sentAccount?.ssn);
  const answeredError = useAppSelector((state) => getPersonalIdError(state.subscription));
  const kind = usePersonalId(facility);
  const registerCustomerMinAge = useSetting('registerCustomerMinAge', facility?.id);
  const limits = useAgeLimits(createUser);
  const isAlwaysRequired = Boolean(useSetting('requireSsnForCustomerRegistration', facility?.id));
  const mayChangeBirthDate = Boolean(useSetting('changeBirthDateOnWeb', profile?.businessUnit?.id));

  const [typedId, setTypedId] = useState<string>();
  const [pickedDate, setPickedDate] = useState<string>();
  const [hasLeftField, setHasLeftField] = useState(false);
  const [hasPressedNext, setHasPressedNext] = useState(false);

  const ownId = getKnownPersonalId(profile, facility);
  const knownId = ownId || filled?.personalIdNumber || undefined;
  const need = getPersonalIdNeed({ facility, subscription, isMember, knownId, isAlwaysRequired });
  const isIdAsked = need === 'REQUIRED' || (need === 'OPTIONAL' && !hasNoId);
  const personalId = typedId ?? knownId ?? '';
  const isIdComplete = personalId.length === kind.getPersonalIdLength();

  const filledDate = filled?.birthDate === '-' ? null : filled?.birthDate;
  const heldDate = pickedDate ?? filledDate ?? profile?.birthDate;
  const dateOfId = kind.getBirthDateFromPersonalId(personalId, heldDate);
  const birthDate = (isIdAsked && (typedId !== undefined || !heldDate) ? dateOfId : heldDate) || null;

  // What the club said belongs to what was typed here, not to the number of somebody it knows, nor to an earlier page. It
  // may know the newcomer himself, if only the answer about his account was lost.
  const isKnown = Boolean(personalId) && [knownId, sentId].includes(personalId);
  const isAnswerDue = typedId !== undefined && !isKnown;
  /** The register tells a mistyped number by this status alone. */
  const refusal = status === SsnInputFieldStatus.SSN_INVALID_SE ? status : null;
  const serverError = isAnswerDue ? (answeredError ?? refusal) : null;
  const isIdAccepted = isKnown || (isAnswerDue && acceptedStatuses.includes(status) && !serverError);
  const idError = personalId ? serverError : ('CUSTOM_MISSING_PERSONAL_ID' satisfies OwnErrorCode);
  const isIdErrorDue = hasPressedNext || hasLeftField || (isIdComplete && Boolean(serverError));
  const dateError = getBirthDateError(birthDate, limits);
  const isDateErrorDue = hasPressedNext || Boolean(birthDate);

  const idMessage = isIdAsked && isIdErrorDue && idError ? t(`errors:${idError}`) : null;
  const dateMessage = isDateErrorDue && dateError ? t(`errors:${dateError.code}`, dateError.options ?? {}) : null;

  /** Nobody knows yet whose number it is: Next asks again. */
  const isUnanswered = isIdAsked && serverError === SOMETHING_WENT_WRONG;
  const ask = (id: string) => facility && void dispatch(checkPersonalId(id, facility));

  return {
    kind,
    isIdAsked,
    canDoWithoutId: need === 'OPTIONAL',
    hasNoId,
    toggleId: () => {
      dispatch(clearSSNData());
      dispatch(setIDontHaveSSN());
      setTypedId(undefined);
      setPickedDate('');
    },
    personalId,
    isIdLocked: Boolean(ownId),
    idMessage,
    leaveIdField: () => setHasLeftField(true),
    enterId: (text: string) => {
      dispatch(clearPersonalData());
      setTypedId(text);
      setPickedDate(birthDate ?? undefined);
      if (text) ask(text);
      else dispatch(clearSSNData());
    },
    birthDate,
    pickBirthDate: setPickedDate,
    isBirthDateLocked:
      (isIdAsked && kind.ssnType !== SsnType.CROATIA_OIB) || (Boolean(profile?.birthDate) && !mayChangeBirthDate),
    dateMessage,
    minAge: String(registerCustomerMinAge || 0),
    canGoNext: isUnanswered || ((isIdAsked ? isIdAccepted : Boolean(birthDate)) && !dateMessage),
    next: () => {
      if (isUnanswered) return ask(personalId);
      setHasPressedNext(true);
      if (dateError || (isIdAsked && !isIdAccepted)) return;
      onNext({ personalIdNumber: isIdAsked ? personalId : '', birthDate });
    },
  };
}
