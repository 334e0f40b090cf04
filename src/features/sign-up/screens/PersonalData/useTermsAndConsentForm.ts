/*
 * Combines the e-mail, password, terms and consent entries of the sign-up into one form state and
 * one submit path. When the page opens, the previous entries, the profile and the club's settings
 * decide which inputs are needed and what they start with. The form holds the text fields and
 * acceptances, while consent choices live beside it in their own state, because their list comes
 * from the server. When the form submits, `submit` joins both halves and hands them to `onNext`,
 * together with a way to report field errors and to notice that the page was left.
 */
import { useState } from 'react';
import { useConsents } from '@/features/accounts/store/consents/useConsents';
import { useConsentText } from '@/features/accounts/store/consents/useConsentText';
import { useAppSelector } from '@/foundation/store/hooks';
import { getCustomMessages, getMessage } from '@/foundation/store/messageInfo/operations';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useSetting } from '@/foundation/store/useSetting';
import type { SetFieldError } from '@/foundation/util/errors';
import { useHasLeftPage } from '@/foundation/util/useHasLeftPage';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { createRule, isEmail, isFilled } from '@/ui-kit/form/rules';
import { useForm } from '@/ui-kit/form/useForm';
import { getNewPasswordError } from '@/ui-kit/passwordPolicy/passwordRules';
import { usePasswordPolicy } from '@/ui-kit/passwordPolicy/usePasswordPolicy';
import type { ConsentValues, Identity, TermsForm } from '../../rules/registration';
import { mustAcceptTerms, needsParentalConsent } from '../../rules/terms';
import { useClubText } from '../../useClubText';
import type { Applicant } from './useApplicant';

export type TermsAndConsents = { terms: TermsForm; consents: ConsentValues };
/** Runs when Next is pressed. Must do nothing more once `hasLeftPage()` returns true. */
export type SubmitTerms = (
  termsAndConsents: TermsAndConsents,
  setFieldError: SetFieldError,
  hasLeftPage: () => boolean,
) => Promise<void>;

export type TermsOptions = Applicant & {
  identity: Identity;
  onNext: SubmitTerms;
  isNextPageLoading?: boolean;
};

/** Holds the entries on the last page of the personal data, and decides what the applicant still has to fill in. */
export function useTermsAndConsentForm({
  identity,
  isMember,
  profile,
  onNext,
  isNextPageLoading = false,
}: TermsOptions) {
  const { getIsoDate } = useDateTimeHelper();
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const previousEntries = useAppSelector((state) => state.subscription.personalDataFilledValues);
  const termsChangedOn = useSetting('requireAcceptRegTermsIfNotDoneAfter', facilityId);
  const ageOfConsent = useSetting('ageAvoidParentalConsent', facilityId);
  /** The account already exists, so a new password would have no effect. */
  const isPasswordLocked = useAppSelector((state) => state.auth.customerId !== null);
  // Also allowed if the club doesn't have this setting.
  const canChangeEmail = useSetting('changeEmailOnWeb', profile?.businessUnit?.id) !== false;
  const policy = usePasswordPolicy();
  const registrationTerms = useClubText(getMessage, 'registrationTerms', facilityId);
  const parentalConsent = useClubText(getCustomMessages, 'parentalConsentToRegister', facilityId);
  const consentText = useConsentText(facilityId);
  const { consentTypes, hasFailed, reload, getDefaultValueForConsent, getEnabledValueForConsent } =
    useConsents(facilityId);

  // Decided once, when the page opens, because pressing Next changes the values that this depends on.
  const [initialSetup] = useState(() => ({
    needsPassword: !isMember,
    needsTerms:
      !previousEntries?.termsAndConditions && mustAcceptTerms(profile?.acceptedRegistrationTerms, termsChangedOn),
    needsParentalConsent:
      !isMember && needsParentalConsent(identity.birthDate, ageOfConsent) && !previousEntries?.legalGuardian,
    initialValues: {
      email: previousEntries?.email || profile?.email || '',
      password: previousEntries?.password ?? '',
      termsAndConditions: previousEntries?.termsAndConditions,
      legalGuardian: previousEntries?.legalGuardian,
    },
  }));
  // Holds explicit choices by consent id, not the full list, so it can be filled before the
  // consent types have loaded. Previous entries count as choices and take precedence over the
  // defaults.
  const [changedConsents, setChangedConsents] = useState<ConsentValues>(previousEntries?.consentValues ?? {});
  // A stored choice wins even when it is false, because `??` falls back only on null or undefined.
  // With a default of true and `{ 7: false }` stored, consent 7 shows as not given. The lock is
  // worked out from the default and not from the current choice, so switching a consent doesn't
  // lock or unlock it.
  const consents = consentTypes.map(({ id, type, title, name, canBeGivenInAPI, canBeTakenBackInAPI }) => {
    const isGivenByDefault = getDefaultValueForConsent(id, type, isMember ? profile : null);
    return {
      id,
      title: title || name,
      isGiven: changedConsents[id] ?? isGivenByDefault,
      isLocked: !getEnabledValueForConsent(canBeGivenInAPI, canBeTakenBackInAPI, isGivenByDefault),
    };
  });

  const hasLeftPage = useHasLeftPage();
  const [isBusy, setIsBusy] = useState(false);
  // Reads `form`, which is declared further down. This works because the function body runs only
  // on submit, when the render has finished and `form` has its value.
  const submit = useIgnoreWhileRunning(async (terms: TermsForm) => {
    setIsBusy(true);
    // Sends a value for each listed consent, including those left at their default, so the result
    // doesn't depend on which ones the applicant touched.
    const consentValues = Object.fromEntries(consents.map(({ id, isGiven }) => [id, isGiven]));
    await onNext({ terms, consents: consentValues }, form.setFieldError, hasLeftPage);
    setIsBusy(false);
  });

  // Which inputs are needed stays fixed while the page is open, but `isPasswordLocked` follows the
  // store. If submitting logs the applicant in and a later check fails, the password rule drops
  // out and the next attempt isn't held up by a password that can't be changed.
  const form = useForm<TermsForm>({
    initialValues: initialSetup.initialValues,
    rules: {
      email: [createRule(isFilled, 'CUSTOM_MISSING_EMAIL'), createRule(isEmail, 'CUSTOM_INVALID_EMAIL')],
      password:
        initialSetup.needsPassword && !isPasswordLocked ? [(password) => getNewPasswordError(password, policy)] : [],
      termsAndConditions: initialSetup.needsTerms ? [createRule(isFilled, 'CUSTOM_MISSING_TERMS_AND_CONDITIONS')] : [],
      legalGuardian: initialSetup.needsParentalConsent ? [createRule(Boolean, 'CUSTOM_MISSING_LEGAL_GUARDIAN')] : [],
    },
    onSubmit: (terms) => void submit(terms),
  });

  return {
    ...initialSetup,
    form,
    policy,
    isBusy: isBusy || isNextPageLoading,
    isPasswordLocked,
    isEmailLocked: Boolean(profile?.email) && !canChangeEmail,
    consents,
    hasConsentLoadFailed: hasFailed,
    reloadConsents: reload,
    changeConsent: (id: number, isGiven: boolean) => setChangedConsents({ ...changedConsents, [id]: isGiven }),
    consentText,
    registrationTerms,
    parentalConsent,
    // Stores the moment of acceptance instead of a boolean. Withdrawing it stores an empty string,
    // which is falsy, so reopening the page doesn't mistake it for an earlier acceptance.
    acceptTerms: (isAccepted: boolean) =>
      form.createChangeHandler('termsAndConditions')(isAccepted ? getIsoDate() : ''),
  };
}
