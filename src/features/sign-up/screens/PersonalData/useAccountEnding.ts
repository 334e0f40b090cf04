/*
 * Turns the entries of the sign-up into an account and then leads the member on. The returned end
 * function first tries to resume an account; only if there is none does it validate the data and
 * call ensureAccount. An error from any of these steps goes to sayError and stops the sequence, so
 * openHome runs only after success. The club's questions are requested on mount, because their
 * number decides where the member lands.
 */
import { useEffect } from 'react';
import { getOwnDefinedParameters } from '@/features/accounts/store/ownDefinedParameters/operations';
import {
  clearCustomerForSubscriptionConfirmPage,
  clearValidation,
} from '@/features/accounts/store/subscription/actions';
import { validateCustomer } from '@/features/accounts/store/subscription/operations';
import { CustomerTypes } from '@/foundation/config/enums';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { getMassSending, type Identity, type Person, toRegistration } from '../../rules/registration';
import { ensureAccount, resumeAccount } from '../../store/joining/operations';
import { useOpenHome } from '../../useOpenHome';
import { useSayError } from './useSayError';
import type { Ending } from './useTermsAndConsentForm';

/** Makes the account, logs in to it, and welcomes the new member with the club's questions, if it has any. */
export function useAccountEnding(identity: Identity, person: Person) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { reset } = useAppNavigation();
  const returnHome = useReturnHome();
  const sayError = useSayError();
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const hasQuestions = useAppSelector((state) => state.ownDefinedParameters.ownDefinedParameters.length > 0);
  const isMember = useAppSelector((state) => Boolean(state.auth.customerId));
  const { isOpening, openHome } = useOpenHome(() => {
    dispatch(clearValidation());
    if (hasQuestions) reset({ name: 'Onboarding' });
    else returnHome();
  });

  useEffect(() => {
    void dispatch(getOwnDefinedParameters());
    return () => {
      dispatch(clearCustomerForSubscriptionConfirmPage());
    };
  }, [dispatch]);

  const end: Ending = async ({ terms, consents }, setFieldError, isLeft) => {
    if (!facilityId) return;
    // A customer ID in the store means that the member already has an account, so nothing is
    // validated or created again.
    if (isMember) return openHome();
    const earlier = await dispatch(resumeAccount());
    if (earlier.error) return sayError(earlier.error);
    if (!earlier.result) {
      // The mass-sending values come last, so they win over fields of the same name from
      // toRegistration.
      const data = {
        ...toRegistration({ identity, person, terms, consents, facilityId, customerType: CustomerTypes.REGULAR }),
        ...getMassSending(consents),
      };
      const validated = await dispatch(validateCustomer(data, setFieldError, t));
      // This is the last point at which leaving the page prevents the account. Once ensureAccount
      // has started, leaving only stops the navigation at the end.
      if (isLeft()) return;
      if (validated.error) return sayError(validated.error);
      const account = await dispatch(ensureAccount(data));
      if (account.error) return sayError(account.error);
    }
    if (!isLeft()) openHome();
  };
  return { end, isOpening };
}
