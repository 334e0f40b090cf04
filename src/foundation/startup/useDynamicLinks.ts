import { useEffect, useMemo, useRef, useState } from 'react';
import { getInitialLink, onLink } from '@/platform/links';
import { InstallationChangeModal, PostDynamicLinkAction as Post } from '../config/enums';
import { INDIVIDUAL_APP } from '../config/settings';
import type { DynamicLinkAction } from '../store/app/actions';
import { handleDynamicLink } from '../store/app/dynamicLinks';
import { changeProvider } from '../store/app/operations';
import { useAppDispatch, useAppSelector } from '../store/hooks';

const actionsThatContinueStartup = [
  Post.HANDLE_NORMAL_APP_INIT,
  Post.HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT,
  Post.HANDLE_SAME_INSTALLATION_AFTER_APP_INIT,
  Post.HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT,
];

const dialogsWhileRunning: Partial<Record<Post, InstallationChangeModal>> = {
  [Post.HANDLE_CHANGE_INSTALLATION]: InstallationChangeModal.CHANGE_INSTALLATION,
  [Post.HANDLE_SAME_INSTALLATION]: InstallationChangeModal.SAME_INSTALLATION,
  [Post.HANDLE_WRONG_PROVIDER_CODE]: InstallationChangeModal.WRONG_PROVIDER_CODE,
};
const dialogsAfterStartup: Partial<Record<Post, InstallationChangeModal>> = {
  [Post.HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT]: InstallationChangeModal.CHANGE_INSTALLATION,
  [Post.HANDLE_SAME_INSTALLATION_AFTER_APP_INIT]: InstallationChangeModal.SAME_INSTALLATION,
  [Post.HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT]: InstallationChangeModal.WRONG_PROVIDER_CODE,
};

/** Handles the link that started the app, and links that are opened while it runs. An app for a single club ignores
 * links. `canContinueWithAppInit` is false until the first link has been handled, because the link can change the
 * stored club, which the startup reads next. */
export const useDynamicLinkHandler = (isLanguageReady: boolean) => {
  const dispatch = useAppDispatch();
  const dynamicLinkAction = useAppSelector((state) => state.app.dynamicLinkAction);

  useEffect(() => {
    if (!isLanguageReady) return;
    const initialLink = INDIVIDUAL_APP ? Promise.resolve(null) : getInitialLink().catch(() => null);
    // Also called without a link, because the startup waits for the result.
    void initialLink.then((link) => dispatch(handleDynamicLink(link)));
  }, [dispatch, isLanguageReady]);
  useEffect(() => {
    if (!isLanguageReady || INDIVIDUAL_APP) return undefined;
    // `true` means that the app was already running when the link was opened.
    return onLink((link) => void dispatch(handleDynamicLink(link, true)));
  }, [dispatch, isLanguageReady]);

  const canContinueWithAppInit =
    dynamicLinkAction !== null && actionsThatContinueStartup.includes(dynamicLinkAction.postAction);
  return { dynamicLinkAction, canContinueWithAppInit };
};

/** Returns the dialog to show about an opened link, and the dialog's callbacks. If the link started the app, the dialog
 * opens only after the loading page has closed. */
export const useDynamicLinkActionExecutor = (action: DynamicLinkAction | null, isStartupDone: boolean) => {
  const dispatch = useAppDispatch();
  const [openedInstallationChangeModal, setOpenedModal] = useState(InstallationChangeModal.NONE);
  const wasStartupDone = useRef(false);
  const postAction = action?.postAction ?? Post.NONE;

  useEffect(() => {
    const dialog = dialogsAfterStartup[postAction];
    const hasStartupJustEnded = isStartupDone && !wasStartupDone.current;
    if (hasStartupJustEnded && dialog) setOpenedModal(dialog);
    wasStartupDone.current = isStartupDone;
  }, [isStartupDone, postAction]);
  useEffect(() => {
    const dialog = dialogsWhileRunning[postAction];
    if (dialog) setOpenedModal(dialog);
  }, [postAction]);

  return useMemo(() => {
    const close = () => setOpenedModal(InstallationChangeModal.NONE);
    const handleChangeInstallation = () => {
      close();
      const { alreadySelectedInstallationAppData: current, newInstallationAppData: next, providerCode } = action ?? {};
      // These values might be missing if another link has been opened since the dialog appeared.
      if (current?.appName && next?.appName && providerCode) void dispatch(changeProvider(next, providerCode));
    };
    return {
      openedInstallationChangeModal,
      handleChangeInstallation,
      handleCancelInstallationSelectionModals: close,
    };
  }, [openedInstallationChangeModal, action, dispatch]);
};
