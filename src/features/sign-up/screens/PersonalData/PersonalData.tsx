import { useState } from 'react';
import { setPersonalDataFilledValues } from '@/features/accounts/store/subscription/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { type Identity, mergePerson, type Person } from '../../rules/registration';
import type { StepProps } from '../../rules/steps';
import { IdentityForm } from './IdentityForm';
import { MPersonalDataForm } from './MPersonalDataForm';
import { MTermsAndConsentForm } from './MTermsAndConsentForm';
import { type Applicant, useApplicant } from './useApplicant';
import { useCreateAccount } from './useCreateAccount';
import { useSubmitPersonalData } from './useSubmitPersonalData';

type Props = StepProps & {
  /** Creates an account on the last page, instead of opening the next step. */
  createUser: boolean;
  /** Receives whether the member already has a consent for Danish direct debit (PBS). */
  setAlreadyHavePbsConsent?: (hasConsent: boolean) => void;
};

/** Asks for the personal data on three pages: identity, person and terms. Back leaves all three at once.
 *
 * Unless only an account is created, the entries are kept for the next visit as soon as the second page is complete. */
export function PersonalData({ createUser: isAccountOnly, ...step }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const previousEntries = useAppSelector((state) => state.subscription.personalDataFilledValues);
  const { applicant, isProfileMissing, isProfileLoading, loadProfile } = useApplicant(isAccountOnly);
  const [identity, setIdentity] = useState<Identity>();
  const [person, setPerson] = useState<Person>();

  if (!identity && isProfileMissing) {
    return isProfileLoading ? (
      <LoadingCard text={t('subscription:loading')} />
    ) : (
      <LoadErrorCard onTryAgain={loadProfile} />
    );
  }
  if (!identity) return <IdentityForm {...applicant} isAccountOnly={isAccountOnly} onNext={setIdentity} />;
  if (!person) {
    const savePerson = (enteredPerson: Person) => {
      if (!isAccountOnly) dispatch(setPersonalDataFilledValues(mergePerson(previousEntries, identity, enteredPerson)));
      setPerson(enteredPerson);
    };
    return <MPersonalDataForm {...applicant} onNext={savePerson} />;
  }
  const enteredData = { applicant, identity, person };
  return isAccountOnly ? <AccountTerms {...enteredData} /> : <MembershipTerms {...enteredData} {...step} />;
}

type EnteredData = { applicant: Applicant; identity: Identity; person: Person };

function AccountTerms({ applicant, identity, person }: EnteredData) {
  const { createAccount, isOpening } = useCreateAccount(identity, person);
  return (
    <MTermsAndConsentForm {...applicant} identity={identity} isNextPageLoading={isOpening} onNext={createAccount} />
  );
}

function MembershipTerms({ applicant, ...enteredData }: EnteredData & Omit<Props, 'createUser'>) {
  const submitPersonalData = useSubmitPersonalData(enteredData);
  return <MTermsAndConsentForm {...applicant} identity={enteredData.identity} onNext={submitPersonalData} />;
}
