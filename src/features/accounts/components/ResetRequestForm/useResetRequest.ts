import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { clearAuthErrors } from '@/foundation/store/auth/actions';
import { handleForgotPassword } from '@/foundation/store/auth/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { a11yAnnounceMessage } from '@/ui-kit/util/a11y';
import { useKeyboardListener } from '@/ui-kit/util/useKeyboardListener';

const ERROR_DURATION_MS = 2500;

/** Lets the member request an e-mail with a link for resetting the password. Calls `onSent` with the entered address if
 * the request succeeds. */
export function useResetRequest(onSent: (email: string) => void) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const isKeyboardShown = useKeyboardListener();
  const appId = useAppSelector((state) => state.app.appId);
  const auth = useAppSelector((state) => state.auth);
  const [email, setEmail] = useState('');
  /** Null until this form has sent a request. Until then, the store may still contain the result of an earlier form. */
  const [requestedEmail, setRequestedEmail] = useState<string | null>(null);

  const isSent = auth.isSuccessForgotPassword && !auth.isSendingForgotPassword;
  const hasFailed = auth.isFailedOnForgotPassword && requestedEmail !== null;
  const error = getMainErrorMessage(auth.forgotPasswordErrorMessage, auth.forgotPasswordErrorMessageOptions, t);

  useEffect(() => {
    if (!isSent || requestedEmail === null) return;
    onSent(requestedEmail);
    dispatch(clearAuthErrors());
  }, [dispatch, isSent, onSent, requestedEmail]);

  useEffect(() => {
    if (!hasFailed) return undefined;
    const timer = setTimeout(() => dispatch(clearAuthErrors()), ERROR_DURATION_MS);
    return () => clearTimeout(timer);
  }, [dispatch, hasFailed]);

  useEffect(() => {
    if (hasFailed && error) a11yAnnounceMessage(error);
  }, [hasFailed, error]);

  return {
    setEmail,
    isSending: auth.isSendingForgotPassword,
    error: hasFailed && !isKeyboardShown ? error : null,
    requestResetLink: () => {
      Keyboard.dismiss(); // errors are only shown while the keyboard is closed
      setRequestedEmail(email);
      void dispatch(handleForgotPassword(email, appId));
    },
  };
}
