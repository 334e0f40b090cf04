/*
 * Holds the state behind the account page: it fills the form from the store, chooses the rules and
 * sends the changes. A submit runs the save function, which reports server errors back to the
 * form's fields and leaves the page only on success.
 */
import { useEffect } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { clearUpdateCustomerData } from '@/foundation/store/auth/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { createTranslate } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { useForm } from '@/ui-kit/form/useForm';
import { usePasswordPolicy } from '@/ui-kit/passwordPolicy/usePasswordPolicy';
import { type AccountForm, getAccountRules } from '../../rules/accountRules';
import { getCustomerTypeAndFacility } from '../../rules/getCustomerTypeAndFacility';
import { useSaveCustomer } from '../../useSaveCustomer';

/** Lets the member change their e-mail address and password. */
export function useAccountInfo() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const saveCustomer = useSaveCustomer();
  const policy = usePasswordPolicy();
  const profile = useAppSelector((state) => state.customer.customerProfile);
  const updatedEmail = useAppSelector((state) => state.auth.customer?.email);
  const currentBusinessUnitId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  // Only an explicit false forbids the change. A setting that is undefined counts as allowed.
  const isEmailChangeAllowed = useSetting('changeEmailOnWeb', profile?.businessUnit?.id) !== false;
  // The address in the auth state takes precedence over the one in the profile. An empty string
  // counts as missing and falls through to the next source.
  const storedEmail = updatedEmail || profile?.email || '';

  useEffect(() => {
    // The state of an update is kept in the store and so outlives this page. It is cleared here on
    // opening and again after each save.
    dispatch(clearUpdateCustomerData());
  }, [dispatch]);

  /** Adds the minimum password length to the error texts, because the server's errors don't contain it. */
  const translateError = createTranslate('', { passwordMinLength: policy.customerPasswordMinimumLength });

  // A second press is ignored. Its request would fail, because the first one has changed the current password.
  const save = useIgnoreWhileRunning(async ({ email, oldPassword, password }: AccountForm) => {
    if (!profile?.id) return;
    // The names can't be edited here, so they are sent as stored. The password confirmation serves
    // only the form and stays out of the request.
    const changes = {
      ...getCustomerTypeAndFacility(profile, currentBusinessUnitId),
      email,
      firstName: profile.firstName ?? '',
      lastName: profile.lastName ?? '',
      password,
      oldPassword,
    };
    // The form is declared further down, which works because this function first runs on a submit,
    // after the render has finished.
    const isSaved = await saveCustomer(changes, profile.id, form.setFieldError, translateError);
    dispatch(clearUpdateCustomerData());
    // After a failure the page stays open, so that the member can see the errors and correct the
    // input.
    if (isSaved) goBack();
  });

  const form = useForm<AccountForm>({
    initialValues: { email: storedEmail, oldPassword: '', password: '', confirmPassword: '' },
    rules: getAccountRules(storedEmail, policy),
    onSubmit: save,
  });

  // A member without a stored e-mail address can enter one even if the setting forbids changes.
  return {
    form,
    policy,
    storedEmail,
    canChangeEmail: !profile?.email || isEmailChangeAllowed,
    canDeleteAccount: feature(Feature.DELETE_ACCOUNT).enabled,
    openDeleteAccount: () => navigate('DeleteAccount'),
  };
}
