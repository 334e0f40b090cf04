/*
 * Carries out the last step of a sign-up that creates only an account. It first looks for an
 * account that already exists: if there is one, it is updated with the entries, otherwise the
 * entries are validated and a new account is created. Both branches give a result with an error
 * field, so createAccount handles failures in one place and calls openWhenLoaded only after
 * success. The requests take time, so hasLeftPage is asked again after each of them before
 * anything more happens on the page.
 */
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
import {
  createRegistrationData,
  getMassSendingPermissions,
  type Identity,
  type Person,
} from '../../rules/registration';
import { ensureAccount, logInIfAccountExists } from '../../store/joining/operations';
import { useOpenWhenLoaded } from '../../useOpenWhenLoaded';
import { useShowError } from './useShowError';
import type { SubmitTerms } from './useTermsAndConsentForm';

/** Returns a function that creates the account, logs the new member in and opens the club's own questions, or the start
 * page if the club has none. */
export function useCreateAccount(identity: Identity, person: Person) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { reset } = useAppNavigation();
  const returnHome = useReturnHome();
  const showError = useShowError();
  /** Always shows a toast, because the page closes before a field could show the error. */
  const showWarning = useShowError([]);
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const hasQuestions = useAppSelector((state) => state.ownDefinedParameters.ownDefinedParameters.length > 0);
  const customerId = useAppSelector((state) => state.auth.customerId);
  // AccountTerms passes isOpening to the form as isNextPageLoading. The callback clears the
  // validation and then chooses the destination: one question in the store is enough for
  // Onboarding, an empty list leads home.
  const { isOpening, openWhenLoaded } = useOpenWhenLoaded(() => {
    dispatch(clearValidation());
    if (hasQuestions) reset({ name: 'Onboarding' });
    else returnHome();
  });

  // The questions are requested on mount, because hasQuestions stays false while the list in the
  // store is empty.
  useEffect(() => {
    void dispatch(getOwnDefinedParameters());
    return () => {
      dispatch(clearCustomerForSubscriptionConfirmPage());
    };
  }, [dispatch]);

  const validateAndCreateAccount = async (
    registrationData: CustomerRegistrationData,
    setFieldError: SetFieldError,
    hasLeftPage: () => boolean,
  ) => {
    const validation = await dispatch(validateCustomer(registrationData, setFieldError, t));
    // If the member has left during the validation, no account is created. The validation result
    // is returned without an error then, and createAccount must check hasLeftPage before it treats
    // that as success.
    return validation.error || hasLeftPage() ? validation : dispatch(ensureAccount(registrationData, showWarning));
  };

  const createAccount: SubmitTerms = async ({ terms, consents }, setFieldError, hasLeftPage) => {
    if (!facilityId) return;
    const registrationData = {
      ...createRegistrationData({ identity, person, terms, consents, facilityId, customerType: CustomerTypes.REGULAR }),
      ...getMassSendingPermissions(consents),
    };
    // An earlier attempt may have created the account although its response got lost.
    const existingAccount = customerId
      ? { result: customerId }
      : await dispatch(logInIfAccountExists(registrationData, showWarning));
    // This check comes before the error, so a member who has left gets no message from showError
    // about a page that is gone.
    if (hasLeftPage()) return;
    if (existingAccount.error) return showError(existingAccount.error);
    // An existing account gets the latest entries.
    const { password, customerType, ...profileChanges } = registrationData;
    // With a customer ID in the store, existingAccount.result is that ID and the update follows
    // without a login attempt. If no account was found, the result is empty and the entries go
    // through validation first. The update leaves out the password and the customer type, and
    // wraps the consents in an array with one element.
    const { error } = existingAccount.result
      ? await dispatch(
          updateCustomer({ ...profileChanges, consents: [consents] }, existingAccount.result, setFieldError, t),
        )
      : await validateAndCreateAccount(registrationData, setFieldError, hasLeftPage);
    if (hasLeftPage()) return;
    if (error) return showError(error);
    openWhenLoaded();
  };
  return { createAccount, isOpening };
}
