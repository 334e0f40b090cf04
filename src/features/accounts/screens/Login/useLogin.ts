import { useEffect, useState } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { ScreenNames } from '@/foundation/navigation/ScreenNames';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { login, updateGuestUserAction } from '@/foundation/store/actionIndex';
import { TokenStatus } from '@/foundation/store/auth/reducer';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useAppText } from '@/foundation/store/useAppText';
import { useSetting } from '@/foundation/store/useSetting';
import { trackEvent } from '@/foundation/util/analytics';
import { useTranslation } from '@/foundation/util/translator';
import { useAppAsset } from '@/ui-kit/MImage/useAppAsset';
import { usePasswordPolicy } from '@/ui-kit/passwordPolicy/usePasswordPolicy';
import { getDaysOfReminder } from '../../rules/getDaysOfReminder';
import { belongsToPrompt, getLoginError, getLoginPrompt } from '../../rules/loginPrompt';

export function useLogin() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const policy = usePasswordPolicy();
  const mayRegister = useSetting('allowInternetCustomerRegistration');
  const { tokenStatus, errorMessage, errorMessageOptions, customer } = useAppSelector((state) => state.auth);
  const initialData = useAppSelector((state) => state.app.loadedInitialDataStatus);
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [isPromptDue, setIsPromptDue] = useState(false);

  const isLoadingMember =
    tokenStatus === TokenStatus.GOT_FROM_REQUEST && (initialData === null || initialData === 'loading');

  useEffect(() => {
    if (tokenStatus !== TokenStatus.REQUEST_FAILED || !errorMessage) return;
    if (policy.enablePasswordPolicies && belongsToPrompt(errorMessage, errorMessageOptions)) setIsPromptDue(true);
    else showToast(getLoginError(errorMessage, errorMessageOptions, policy, t), 'error', { bottom: 50 });
  }, [tokenStatus, errorMessage, errorMessageOptions, policy, showToast, t]);

  const resetPassword = () => navigate(ScreenNames.ResetPasswords);

  return {
    greeting: useAppText('loginGreeting'),
    picture: useAppAsset('MAIN'),
    usernameLabel: useAppText('usernamePlaceholder'),
    isBusy: tokenStatus === TokenStatus.REQUESTING || isLoadingMember,
    isAccountOffered: feature(Feature.CREATE_ACCOUNT).enabled && Boolean(mayRegister),
    prompt: isPromptDue ? getLoginPrompt(errorMessage, errorMessageOptions, policy, t) : null,
    daysOfReminder: getDaysOfReminder(customer?.lastPasswordChangedTime, policy),
    setUsername,
    setPassword,
    logIn: () => {
      void dispatch(login(username, password));
      void trackEvent('Clicked on login', 'Login', 'Click');
    },
    joinUs: () => {
      navigate(ScreenNames.Subscription);
      void trackEvent('Clicked on join us', 'Login', 'Click');
    },
    createAccount: () => navigate(ScreenNames.CreateAccount),
    forgotPassword: () => navigate(ScreenNames.ForgotPassword),
    resetPassword,
    answerPrompt: () => {
      resetPassword();
      setIsPromptDue(false);
    },
    exploreAsGuest: () => dispatch(updateGuestUserAction(true)),
  };
}
