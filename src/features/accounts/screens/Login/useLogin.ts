import { useEffect, useRef, useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { login } from '@/foundation/store/auth/operations';
import { TokenStatus } from '@/foundation/store/auth/reducer';
import { useAppDispatch, useFields } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useAppText } from '@/foundation/store/useAppText';
import { useSetting } from '@/foundation/store/useSetting';
import { trackEvent } from '@/foundation/util/analytics';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { getDaysOfReminder } from '@/ui-kit/passwordPolicy/getPasswordReminderDays';
import { usePasswordPolicy } from '@/ui-kit/passwordPolicy/usePasswordPolicy';
import { useAppAsset } from '@/ui-kit/pictures/MImage/useAppAsset';
import { belongsToPrompt, getLoginError, getLoginPrompt } from '../../rules/loginPrompt';
import { useStoredLogin } from './useRetryStoredLogin';

const toastPlace = { bottom: 50 };

export function useLogin() {
  const dispatch = useAppDispatch();
  const { navigate, isFocused } = useAppNavigation();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const policy = usePasswordPolicy();
  const mayRegister = useSetting('allowInternetCustomerRegistration');
  const { tokenStatus, errorMessage, errorMessageOptions, customer } = useFields(
    'auth',
    'tokenStatus',
    'errorMessage',
    'errorMessageOptions',
    'customer',
  );
  const { loadedInitialDataStatus, loadingInitalDataError, loadingInitalDataErrorOptions } = useFields(
    'app',
    'loadedInitialDataStatus',
    'loadingInitalDataError',
    'loadingInitalDataErrorOptions',
  );
  /** Kept aside, so that a letter draws its field alone. */
  const typed = useRef({ username: '', password: '' });
  const [isPromptDue, setIsPromptDue] = useState(false);
  useStoredLogin();

  const isLoadingMember =
    tokenStatus === TokenStatus.GOT_FROM_REQUEST &&
    (loadedInitialDataStatus === null || loadedInitialDataStatus === 'loading');

  useEffect(() => {
    if (tokenStatus !== TokenStatus.REQUEST_FAILED || !errorMessage) return;
    if (policy.enablePasswordPolicies && belongsToPrompt(errorMessage, errorMessageOptions)) setIsPromptDue(true);
    // Who has gone on from here hears it there, or has nothing to do with it.
    else if (isFocused()) showToast(getLoginError(errorMessage, errorMessageOptions, policy, t), 'error', toastPlace);
  }, [tokenStatus, errorMessage, errorMessageOptions, policy, isFocused, showToast, t]);

  // The club let the member in, but not the member's data: without a word the button would seem to do nothing.
  useEffect(() => {
    const error = getMainErrorMessage(loadingInitalDataError, loadingInitalDataErrorOptions, t);
    if (error && isFocused()) showToast(error, 'error', toastPlace);
  }, [loadingInitalDataError, loadingInitalDataErrorOptions, isFocused, showToast, t]);

  const isBusy = tokenStatus === TokenStatus.REQUESTING || isLoadingMember;
  const resetPassword = () => navigate('ResetPasswords');

  return {
    greeting: useAppText('loginGreeting'),
    picture: useAppAsset('MAIN'),
    usernameLabel: useAppText('usernamePlaceholder'),
    isBusy,
    isAccountOffered: feature(Feature.CREATE_ACCOUNT).enabled && Boolean(mayRegister),
    prompt: isPromptDue ? getLoginPrompt(errorMessage, errorMessageOptions, policy, t) : null,
    daysOfReminder: getDaysOfReminder(customer?.lastPasswordChangedTime, policy),
    setUsername: (username: string) => {
      typed.current.username = username;
    },
    setPassword: (password: string) => {
      typed.current.password = password;
    },
    logIn: () => {
      if (isBusy) return;
      void dispatch(login(typed.current.username, typed.current.password));
      void trackEvent('Clicked on login', 'Login', 'Click');
    },
    joinUs: () => {
      navigate('Subscription');
      void trackEvent('Clicked on join us', 'Login', 'Click');
    },
    createAccount: () => navigate('CreateAccount'),
    forgotPassword: () => navigate('ForgotPassword'),
    resetPassword,
    answerPrompt: () => {
      resetPassword();
      setIsPromptDue(false);
    },
    exploreAsGuest: () => dispatch(updateGuestUserAction(true)),
  };
}
