import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { clearAuthErrors } from '@/foundation/store/auth/actions';
import { handleForgotPassword } from '@/foundation/store/auth/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { a11yAnnounceMessage } from '@/ui-kit/util/a11y';
import { useKeyboardListener } from '@/ui-kit/util/useKeyboardListener';

const ERROR_SHOWN_MS = 2500;

/** Asks the club for a letter with a new way in, and tells `onSent` the address it was asked for. */
export function useResetRequest(onSent: (email: string) => void) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const isKeyboardShown = useKeyboardListener();
  const appId = useAppSelector((state) => state.app.appId);
  const auth = useAppSelector((state) => state.auth);
  const [email, setEmail] = useState('');
  /** Without one, the outcome in the store is that of a form closed before. */
  const [requestedFor, setRequestedFor] = useState<string | null>(null);

  const isSent = auth.isSuccessForgotPassword && !auth.isSendingForgotPassword;
  const hasFailed = auth.isFailedOnForgotPassword && requestedFor !== null;
  const error = getMainErrorMessage(auth.forgotPasswordErrorMessage, auth.forgotPasswordErrorMessageOptions, t);

  useEffect(() => {
    if (!isSent || requestedFor === null) return;
    onSent(requestedFor);
    dispatch(clearAuthErrors());
  }, [dispatch, isSent, onSent, requestedFor]);

  useEffect(() => {
    if (!hasFailed) return undefined;
    const timer = setTimeout(() => dispatch(clearAuthErrors()), ERROR_SHOWN_MS);
    return () => clearTimeout(timer);
  }, [dispatch, hasFailed]);

  useEffect(() => {
    if (hasFailed && error) a11yAnnounceMessage(error);
  }, [hasFailed, error]);

  return {
    setEmail,
    isSending: auth.isSendingForgotPassword,
    error: hasFailed && !isKeyboardShown ? error : null,
    request: () => {
      Keyboard.dismiss(); // it would hide the error
      setRequestedFor(email);
      void dispatch(handleForgotPassword(email, appId));
    },
  };
}
