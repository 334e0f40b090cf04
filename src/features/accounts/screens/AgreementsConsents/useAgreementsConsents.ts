import { useEffect, useState } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getMessage } from '@/foundation/store/messageInfo/operations';
import { useConsents } from '../../store/consents/useConsents';
import { useConsentText } from '../../store/consents/useConsentText';
import { fetchCustomerProfile } from '../../store/customer/operations';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { useSaveCustomer } from '../../useSaveCustomer';

export function useAgreementsConsents() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const saveCustomer = useSaveCustomer();
  const profile = useAppSelector(selectCustomerProfile);
  const terms = useAppSelector((state) => state.messageInfo.message);
  const isSaving = useAppSelector((state) => state.auth.isUpdateCustomerLoading === true);

  /** As the page found them. A save brings another profile, or none if it fails, and the boxes stay as they were set. */
  const [member, setMember] = useState(profile);
  if (!member && profile) setMember(profile);
  const facilityId = member?.businessUnit?.id;

  const {
    consentTypes,
    isLoading,
    hasFailed,
    hasLoaded,
    reload,
    getDefaultValueForConsent,
    getEnabledValueForConsent,
  } = useConsents(facilityId);
  const [answers, setAnswers] = useState<Record<number, boolean>>({});
  const consents = (member ? consentTypes : []).map(
    ({ id, type, title, name, canBeGivenInAPI, canBeTakenBackInAPI }) => {
      const wasGiven = getDefaultValueForConsent(id, type, member);
      return {
        id,
        label: title || name,
        isGiven: answers[id] ?? wasGiven,
        mayChange: getEnabledValueForConsent(canBeGivenInAPI, canBeTakenBackInAPI, wasGiven),
      };
    },
  );

  const answer = (consentId: number, isGiven: boolean) => setAnswers({ ...answers, [consentId]: isGiven });

  const { text, isTextOpen, openText, closeText } = useConsentText(facilityId);
  const answerText = (isGiven: boolean) => {
    if (text) answer(text.consentId, isGiven);
    closeText();
  };

  useEffect(() => {
    void dispatch(getMessage('registrationTerms', facilityId));
  }, [dispatch, facilityId]);

  const save = async () => {
    if (!member) return;
    const changes = {
      acceptedRegistrationTerms: member.acceptedRegistrationTerms,
      haveParentalConsent: member.haveParentalConsent ?? false,
      consents: [Object.fromEntries(consents.map(({ id, isGiven }) => [id, isGiven]))],
    };
    await saveCustomer(changes, member.id);
    await dispatch(fetchCustomerProfile(member.id));
  };

  return {
    isSaving,
    /** What nobody could read yet is not saved. */
    canSave: hasLoaded && !isSaving,
    hasAcceptedTerms: Boolean(profile?.acceptedRegistrationTerms),
    terms: terms ?? undefined,
    consents,
    /** Without a facility there is nothing to wait for. */
    isLoading: isLoading && !hasLoaded && Boolean(facilityId || !member),
    hasFailed,
    reload,
    answer,
    text,
    isTextOpen,
    openText,
    closeText,
    answerText,
    mayAnswerText: consents.some(({ id, mayChange }) => id === text?.consentId && mayChange),
    save,
    goBack,
  };
}
