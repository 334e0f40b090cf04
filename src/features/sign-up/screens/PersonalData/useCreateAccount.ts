import { useEffect } from 'react';
import { getOwnDefinedParameters } from '@/features/accounts/store/ownDefinedParameters/operations';
import {
  clearCustomerForSubscriptionConfirmPage,
  clearValidation,
} from '@/features/accounts/store/subscription/actions';
import { validateCustomer } from '@/features/accounts/store/subscription/operations';
import { CustomerTypes } from '@/foundation/config/enums';
import type { CustomerRegistrationData } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { updateCustomer } from '@/foundation/store/auth/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import type { SetFieldError } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { getMassSending, type Identity, type Person, toRegistration } from '../../rules/registration';
import { ensureAccount, resumeAccount } from '../../store/joining/operations';
import { useOpenHome } from '../../useOpenWhenLoaded';
import { useSayError } from './useShowError';
import type { Ending } from './useTermsAndConsentForm';

/** Makes the account, logs in to it, and welcomes the new member with the club's questions, if it has any. */
export function useAccountEnding(identity: Identity, person: Person) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { reset } = useAppNavigation();
  const returnHome = useReturnHome();
  const sayError = useSayError();
  /** Of what no field shows, as the page moves on. */
  const warn = useSayError([]);
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const hasQuestions = useAppSelector((state) => state.ownDefinedParameters.ownDefinedParameters.length > 0);
  const customerId = useAppSelector((state) => state.auth.customerId);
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

  const createAccount = async (data: CustomerRegistrationData, setFieldError: SetFieldError, isLeft: () => boolean) => {
    const validated = await dispatch(validateCustomer(data, setFieldError, t));
    return validated.error || isLeft() ? validated : dispatch(ensureAccount(data, warn));
  };

  const end: Ending = async ({ terms, consents }, setFieldError, isLeft) => {
    if (!facilityId) return;
    const data = {
      ...toRegistration({ identity, person, terms, consents, facilityId, customerType: CustomerTypes.REGULAR }),
      ...getMassSending(consents),
    };
    const earlier = customerId ? { result: customerId } : await dispatch(resumeAccount(data, warn));
    if (isLeft()) return;
    if (earlier.error) return sayError(earlier.error);
    const { password, customerType, ...typedSince } = data;
    const { error } = earlier.result
      ? await dispatch(updateCustomer({ ...typedSince, consents: [consents] }, earlier.result, setFieldError, t))
      : await createAccount(data, setFieldError, isLeft);
    if (isLeft()) return;
    if (error) return sayError(error);
    openHome();
  };
  return { end, isOpening };
}
