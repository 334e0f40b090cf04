import { useEffect, useState } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getMessage } from '@/foundation/store/messageInfo/operations';
import { useConsents } from '../../store/consents/useConsents';
import { useConsentText } from '../../store/consents/useConsentText';
import { fetchCustomerProfile } from '../../store/customer/operations';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { useSaveCustomer } from '../../useSaveCustomer';

/** Lets the member read the terms that they have accepted, and read, give or withdraw consents. */
export function useAgreementsConsents() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const saveCustomer = useSaveCustomer();
  const profile = useAppSelector(selectCustomerProfile);
  const terms = useAppSelector((state) => state.messageInfo.message);
  const isSaving = useAppSelector((state) => state.auth.isUpdateCustomerLoading === true);

  /** A copy of the profile from when the page opened. The check boxes depend on this copy, so that they don't change
   * when a save changes the profile in the store. */
  const [initialProfile, setInitialProfile] = useState(profile);
  if (!initialProfile && profile) setInitialProfile(profile); // it was still loading when the page opened
  const facilityId = initialProfile?.businessUnit?.id;

  const {
    consentTypes,
    isLoading,
    hasFailed,
    hasLoaded,
    reload,
    getDefaultValueForConsent,
    getEnabledValueForConsent,
  } = useConsents(facilityId);
  const [changedConsents, setChangedConsents] = useState<Record<number, boolean>>({});
  const consents = (initialProfile ? consentTypes : []).map(
    ({ id, type, title, name, canBeGivenInAPI, canBeTakenBackInAPI }) => {
      const wasGiven = getDefaultValueForConsent(id, type, initialProfile);
      return {
        id,
        label: title || name,
        isGiven: changedConsents[id] ?? wasGiven,
        canChange: getEnabledValueForConsent(canBeGivenInAPI, canBeTakenBackInAPI, wasGiven),
      };
    },
  );

  const changeConsent = (consentId: number, isGiven: boolean) =>
    setChangedConsents({ ...changedConsents, [consentId]: isGiven });

  const { text, isTextOpen, openText, closeText } = useConsentText(facilityId);
  const changeOpenConsent = (isGiven: boolean) => {
    if (text) changeConsent(text.consentId, isGiven);
    closeText();
  };

  useEffect(() => {
    void dispatch(getMessage('registrationTerms', facilityId));
  }, [dispatch, facilityId]);

  const save = async () => {
    if (!initialProfile) return;
    // The terms and the parental consent belong to the request, but can't be changed on this page.
    const changes = {
      acceptedRegistrationTerms: initialProfile.acceptedRegistrationTerms,
      haveParentalConsent: initialProfile.haveParentalConsent ?? false,
      consents: [Object.fromEntries(consents.map(({ id, isGiven }) => [id, isGiven]))],
    };
    await saveCustomer(changes, initialProfile.id);
    await dispatch(fetchCustomerProfile(initialProfile.id));
  };

  return {
    isSaving,
    canSave: hasLoaded && !isSaving,
    hasAcceptedTerms: Boolean(profile?.acceptedRegistrationTerms),
    terms: terms ?? undefined,
    consents,
    /** False for a member without a facility, because there are no consents to load. */
    isLoading: isLoading && !hasLoaded && Boolean(facilityId || !initialProfile),
    hasFailed,
    reload,
    changeConsent,
    text,
    isTextOpen,
    openText,
    closeText,
    changeOpenConsent,
    canChangeOpenConsent: consents.some(({ id, canChange }) => id === text?.consentId && canChange),
    save,
    goBack,
  };
}
