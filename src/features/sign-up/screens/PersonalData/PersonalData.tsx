import { useState } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { FailedCard } from '@/ui-kit/pages/Page/FailedCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import type { Identity, Person } from '../../rules/registration';
import type { StepProps } from '../../rules/steps';
import { IdentityForm } from './IdentityForm';
import { MPersonalDataForm } from './MPersonalDataForm';
import { MTermsAndConsentForm } from './MTermsAndConsentForm';
import { useAccountEnding } from './useAccountEnding';
import { useMembershipEnding } from './useMembershipEnding';
import { type SigningMember, useSigningMember } from './useSigningMember';

type Props = StepProps & {
  /** Ends in an account instead of the next step. */
  createUser: boolean;
  setAlreadyHavePbsConsent?: (hasConsent: boolean) => void;
};

const newcomer = { isMember: false, profile: null };

/** Asks in three pages who signs up. Back leads out of all of them at once. */
export function PersonalData({ createUser, ...step }: Props) {
  const { t } = useTranslation();
  const member = useSigningMember();
  const [identity, setIdentity] = useState<Identity>();
  const [person, setPerson] = useState<Person>();
  const who = createUser ? newcomer : member;

  if (!identity) {
    if (who.isMember && !who.profile) {
      return member.isLoading ? (
        <LoadingCard text={t('subscription:loading')} />
      ) : (
        <FailedCard onTryAgain={member.load} />
      );
    }
    return <IdentityForm {...who} createUser={createUser} onNext={setIdentity} />;
  }
  if (!person) return <MPersonalDataForm {...who} onNext={setPerson} />;
  const entered = { identity, person };
  return createUser ? <AccountTerms {...entered} /> : <MembershipTerms {...entered} {...step} member={member} />;
}

type Entered = { identity: Identity; person: Person };

function AccountTerms({ identity, person }: Entered) {
  const { end, isOpening } = useAccountEnding(identity, person);
  return <MTermsAndConsentForm {...newcomer} identity={identity} isAccountOnly isOpening={isOpening} onNext={end} />;
}

function MembershipTerms({ member, ...entered }: Entered & Omit<Props, 'createUser'> & { member: SigningMember }) {
  const end = useMembershipEnding(entered);
  return <MTermsAndConsentForm {...member} identity={entered.identity} isAccountOnly={false} onNext={end} />;
}
