import { useState } from 'react';
import { useConsents } from '@/features/accounts/store/consents/useConsents';
import { useConsentText } from '@/features/accounts/store/consents/useConsentText';
import { useAppSelector } from '@/foundation/store/hooks';
import { getCustomMessages, getMessage } from '@/foundation/store/messageInfo/operations';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useSetting } from '@/foundation/store/useSetting';
import type { SetFieldError } from '@/foundation/util/errors';
import { useIsLeft } from '@/foundation/util/useHasLeftPage';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { isEmail, isFilled, must } from '@/ui-kit/form/rules';
import { useForm } from '@/ui-kit/form/useForm';
import { getNewPasswordError } from '@/ui-kit/passwordPolicy/passwordRules';
import { usePasswordPolicy } from '@/ui-kit/passwordPolicy/usePasswordPolicy';
import type { ConsentValues, Identity, TermsForm } from '../../rules/registration';
import { areTermsAsked, isGuardianNeeded } from '../../rules/terms';
import { useClubText } from '../../useClubText';
import type { Applicant } from './useApplicant';

export type Agreed = { terms: TermsForm; consents: ConsentValues };
/** What follows a press on Next: nothing any more, once the page has been left. */
export type Ending = (agreed: Agreed, setFieldError: SetFieldError, isLeft: () => boolean) => Promise<void>;

export type TermsOptions = Applicant & {
  identity: Identity;
  onNext: Ending;
  /** The page that follows is on its way. */
  isOpening?: boolean;
};

export function useTermsAndConsentForm({ identity, isMember, profile, onNext, isOpening = false }: TermsOptions) {
  const { getIsoDate } = useDateTimeHelper();
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const filled = useAppSelector((state) => state.subscription.personalDataFilledValues);
  const renewedOn = useSetting('requireAcceptRegTermsIfNotDoneAfter', facilityId);
  const ageOfConsent = useSetting('ageAvoidParentalConsent', facilityId);
  /** The account has it already: what is typed from now on would go nowhere. */
  const isPasswordLocked = useAppSelector((state) => state.auth.customerId !== null);
  const mayChangeEmail = useSetting('changeEmailOnWeb', profile?.businessUnit?.id) !== false;
  const policy = usePasswordPolicy();
  const registrationTerms = useClubText(getMessage, 'registrationTerms', facilityId);
  const parentalConsent = useClubText(getCustomMessages, 'parentalConsentToRegister', facilityId);
  const consentText = useConsentText(facilityId);
  const { consentTypes, hasFailed, reload, getDefaultValueForConsent, getEnabledValueForConsent } =
    useConsents(facilityId);

  // What the page asks stays as it was when the page came: a press on Next changes what it is decided by.
  const [asked] = useState(() => ({
    isPasswordAsked: !isMember,
    areTermsAsked: !filled?.termsAndConditions && areTermsAsked(profile?.acceptedRegistrationTerms, renewedOn),
    isGuardianAsked: !isMember && isGuardianNeeded(identity.birthDate, ageOfConsent) && !filled?.legalGuardian,
    initialValues: {
      email: filled?.email || profile?.email || '',
      password: filled?.password ?? '',
      termsAndConditions: filled?.termsAndConditions,
      legalGuardian: filled?.legalGuardian,
    },
  }));
  const [changedConsents, setChangedConsents] = useState<ConsentValues>(filled?.consentValues ?? {});
  const consents = consentTypes.map(({ id, type, title, name, canBeGivenInAPI, canBeTakenBackInAPI }) => {
    const isGivenAtFirst = getDefaultValueForConsent(id, type, isMember ? profile : null);
    return {
      id,
      title: title || name,
      isGiven: changedConsents[id] ?? isGivenAtFirst,
      isFixed: !getEnabledValueForConsent(canBeGivenInAPI, canBeTakenBackInAPI, isGivenAtFirst),
    };
  });

  const isLeft = useIsLeft();
  const [isBusy, setIsBusy] = useState(false);
  const submit = useOneAtATime(async (terms: TermsForm) => {
    setIsBusy(true);
    const given = Object.fromEntries(consents.map(({ id, isGiven }) => [id, isGiven]));
    await onNext({ terms, consents: given }, form.setFieldError, isLeft);
    setIsBusy(false);
  });

  const form = useForm<TermsForm>({
    initialValues: asked.initialValues,
    rules: {
      email: [must(isFilled, 'CUSTOM_MISSING_EMAIL'), must(isEmail, 'CUSTOM_INVALID_EMAIL')],
      password: asked.isPasswordAsked && !isPasswordLocked ? [(password) => getNewPasswordError(password, policy)] : [],
      termsAndConditions: asked.areTermsAsked ? [must(isFilled, 'CUSTOM_MISSING_TERMS_AND_CONDITIONS')] : [],
      legalGuardian: asked.isGuardianAsked ? [must(Boolean, 'CUSTOM_MISSING_LEGAL_GUARDIAN')] : [],
    },
    onSubmit: (terms) => void submit(terms),
  });

  return {
    ...asked,
    form,
    policy,
    isBusy: isBusy || isOpening,
    isPasswordLocked,
    isEmailLocked: Boolean(profile?.email) && !mayChangeEmail,
    consents,
    haveConsentsFailed: hasFailed,
    loadConsents: reload,
    changeConsent: (id: number, isGiven: boolean) => setChangedConsents({ ...changedConsents, [id]: isGiven }),
    consentText,
    registrationTerms,
    parentalConsent,
    acceptTerms: (isAccepted: boolean) => form.change('termsAndConditions')(isAccepted ? getIsoDate() : ''),
  };
}
