import { useState } from 'react';
import { setPersonalDataFilledValues } from '@/features/accounts/store/subscription/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { fillInPerson, type Identity, type Person } from '../../rules/registration';
import type { StepProps } from '../../rules/steps';
import { IdentityForm } from './IdentityForm';
import { MPersonalDataForm } from './MPersonalDataForm';
import { MTermsAndConsentForm } from './MTermsAndConsentForm';
import { type Applicant, useApplicant } from './useApplicant';
import { useAccountEnding } from './useCreateAccount';
import { useMembershipEnding } from './useSubmitPersonalData';

type Props = StepProps & {
  /** Ends in an account instead of the next step. */
  createUser: boolean;
  setAlreadyHavePbsConsent?: (hasConsent: boolean) => void;
};

/** Asks in three pages who signs up. Back leads out of all of them at once; on the way to a membership, who comes again
 * finds the first two as they were. */
export function PersonalData({ createUser, ...step }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const filled = useAppSelector((state) => state.subscription.personalDataFilledValues);
  const { applicant, isMissing, isLoading, load } = useApplicant(createUser);
  const [identity, setIdentity] = useState<Identity>();
  const [person, setPerson] = useState<Person>();

  if (!identity) {
    if (!isMissing) return <IdentityForm {...applicant} createUser={createUser} onNext={setIdentity} />;
    return isLoading ? <LoadingCard text={t('subscription:loading')} /> : <FailedCard onTryAgain={load} />;
  }
  if (!person) {
    const keep = (described: Person) => {
      if (!createUser) dispatch(setPersonalDataFilledValues(fillInPerson(filled, identity, described)));
      setPerson(described);
    };
    return <MPersonalDataForm {...applicant} onNext={keep} />;
  }
  const entered = { applicant, identity, person };
  return createUser ? <AccountTerms {...entered} /> : <MembershipTerms {...entered} {...step} />;
}

type Entered = { applicant: Applicant; identity: Identity; person: Person };

function AccountTerms({ applicant, identity, person }: Entered) {
  const { end, isOpening } = useAccountEnding(identity, person);
  return <MTermsAndConsentForm {...applicant} identity={identity} isOpening={isOpening} onNext={end} />;
}

function MembershipTerms({ applicant, ...entered }: Entered & Omit<Props, 'createUser'>) {
  const end = useMembershipEnding(entered);
  return <MTermsAndConsentForm {...applicant} identity={entered.identity} onNext={end} />;
}
