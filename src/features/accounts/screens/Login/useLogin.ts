/*
 * Turns the login state of the store into what the login page shows, and handles its actions.
 * `logIn` dispatches the typed credentials, and the outcome comes back through the `auth` fields,
 * where an effect chooses between a prompt on the page and a toast. After a successful request,
 * the `app` fields report how the loading of the member's data goes, and the page stays busy until
 * that ends.
 */
import { useEffect, useRef, useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { login } from '@/foundation/store/auth/operations';
import { TokenStatus } from '@/foundation/store/auth/reducer';
import { useAppDispatch, useSliceFields } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useAppText } from '@/foundation/store/useAppText';
import { useSetting } from '@/foundation/store/useSetting';
import { trackEvent } from '@/foundation/util/analytics';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { getPasswordReminderDays } from '@/ui-kit/passwordPolicy/getPasswordReminderDays';
import { usePasswordPolicy } from '@/ui-kit/passwordPolicy/usePasswordPolicy';
import { useAppAsset } from '@/ui-kit/pictures/MImage/useAppAsset';
import { formatLoginError, getLoginPrompt, needsLoginPrompt } from '../../rules/loginPrompt';
import { useRetryStoredLogin } from './useRetryStoredLogin';

const toastPosition = { bottom: 50 };

/** Lets members log in with a password, and shows why a login has failed. */
export function useLogin() {
  const dispatch = useAppDispatch();
  const { navigate, isFocused } = useAppNavigation();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const policy = usePasswordPolicy();
  // A new account needs both this setting and the `CREATE_ACCOUNT` feature. A missing setting
  // counts as not allowed.
  const isRegistrationAllowed = useSetting('allowInternetCustomerRegistration');
  const { tokenStatus, errorMessage, errorMessageOptions, customer } = useSliceFields(
    'auth',
    'tokenStatus',
    'errorMessage',
    'errorMessageOptions',
    'customer',
  );
  const { loadedInitialDataStatus, loadingInitalDataError, loadingInitalDataErrorOptions } = useSliceFields(
    'app',
    'loadedInitialDataStatus',
    'loadingInitalDataError',
    'loadingInitalDataErrorOptions',
  );
  /** A ref instead of state, so that typing re-renders only the field itself. */
  const credentials = useRef({ username: '', password: '' });
  // Remembers only that a prompt is needed. Its text is derived from the current error on each
  // render. Following the link in the prompt resets it.
  const [showsPrompt, setShowsPrompt] = useState(false);
  useRetryStoredLogin();

  // Covers the time between the token and the end of the loading. `null` counts as loading too,
  // because the token can be there before the loading has begun. Without it, the buttons could be
  // enabled for a moment in between. With `failed`, the page is no longer busy, so the member can
  // try again.
  const isLoadingMember =
    tokenStatus === TokenStatus.GOT_FROM_REQUEST &&
    (loadedInitialDataStatus === null || loadedInitialDataStatus === 'loading');

  // A prompt needs both an active password policy and an error that calls for one. Other errors go
  // to a toast, and a failure without a message shows nothing.
  useEffect(() => {
    if (tokenStatus !== TokenStatus.REQUEST_FAILED || !errorMessage) return;
    if (policy.enablePasswordPolicies && needsLoginPrompt(errorMessage, errorMessageOptions)) setShowsPrompt(true);
    // Only while this page is visible: the sign-up also logs in, but shows the errors itself.
    else if (isFocused())
      showToast(formatLoginError(errorMessage, errorMessageOptions, policy, t), 'error', toastPosition);
  }, [tokenStatus, errorMessage, errorMessageOptions, policy, isFocused, showToast, t]);

  // The login succeeded, but the member's data failed to load. Without a message, the button would seem to do nothing.
  useEffect(() => {
    const error = getMainErrorMessage(loadingInitalDataError, loadingInitalDataErrorOptions, t);
    if (error && isFocused()) showToast(error, 'error', toastPosition);
  }, [loadingInitalDataError, loadingInitalDataErrorOptions, isFocused, showToast, t]);

  const isBusy = tokenStatus === TokenStatus.REQUESTING || isLoadingMember;
  const resetPassword = () => navigate('ResetPasswords');

  return {
    greeting: useAppText('loginGreeting'),
    headerImage: useAppAsset('MAIN'),
    usernameLabel: useAppText('usernamePlaceholder'),
    isBusy,
    canCreateAccount: feature(Feature.CREATE_ACCOUNT).enabled && Boolean(isRegistrationAllowed),
    prompt: showsPrompt ? getLoginPrompt(errorMessage, errorMessageOptions, policy, t) : null,
    passwordReminderDays: getPasswordReminderDays(customer?.lastPasswordChangedTime, policy),
    setUsername: (username: string) => {
      // Changes the ref in place, so nothing renders. `logIn` reads the latest values when it is
      // called.
      credentials.current.username = username;
    },
    setPassword: (password: string) => {
      credentials.current.password = password;
    },
    logIn: () => {
      // The submit key of the password field calls this too and isn't disabled, so this check is
      // what prevents a second request during a running login.
      if (isBusy) return;
      void dispatch(login(credentials.current.username, credentials.current.password));
      void trackEvent('Clicked on login', 'Login', 'Click');
    },
    joinUs: () => {
      navigate('Subscription');
      void trackEvent('Clicked on join us', 'Login', 'Click');
    },
    createAccount: () => navigate('CreateAccount'),
    forgotPassword: () => navigate('ForgotPassword'),
    resetPassword,
    resetPasswordFromPrompt: () => {
      resetPassword();
      // Hides the prompt, so that it is gone when the member returns from the reset page.
      setShowsPrompt(false);
    },
    exploreAsGuest: () => dispatch(updateGuestUserAction(true)),
  };
}
