import { useEffect, useMemo, useRef, useState } from 'react';
import { getOpeningLink, onLink } from '@/platform/links';
import { InstallationChangeModal, PostDynamicLinkAction as Post } from '../config/enums';
import { INDIVIDUAL_APP } from '../config/settings';
import type { DynamicLinkAction } from '../store/app/actions';
import { handleDynamicLink } from '../store/app/dynamicLinks';
import { changeProvider } from '../store/app/operations';
import { useAppDispatch, useAppSelector } from '../store/hooks';

const continuing = [
  Post.HANDLE_NORMAL_APP_INIT,
  Post.HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT,
  Post.HANDLE_SAME_INSTALLATION_AFTER_APP_INIT,
  Post.HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT,
];

const dialogsAtOnce: Partial<Record<Post, InstallationChangeModal>> = {
  [Post.HANDLE_CHANGE_INSTALLATION]: InstallationChangeModal.CHANGE_INSTALLATION,
  [Post.HANDLE_SAME_INSTALLATION]: InstallationChangeModal.SAME_INSTALLATION,
  [Post.HANDLE_WRONG_PROVIDER_CODE]: InstallationChangeModal.WRONG_PROVIDER_CODE,
};
const dialogsAfterStart: Partial<Record<Post, InstallationChangeModal>> = {
  [Post.HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT]: InstallationChangeModal.CHANGE_INSTALLATION,
  [Post.HANDLE_SAME_INSTALLATION_AFTER_APP_INIT]: InstallationChangeModal.SAME_INSTALLATION,
  [Post.HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT]: InstallationChangeModal.WRONG_PROVIDER_CODE,
};

/** Looks up the installation that a link names; a bound build reads no links. */
export const useDynamicLinkHandler = (isLanguageReady: boolean) => {
  const dispatch = useAppDispatch();
  const dynamicLinkAction = useAppSelector((state) => state.app.dynamicLinkAction);

  useEffect(() => {
    if (!isLanguageReady) return;
    const askForLink = INDIVIDUAL_APP ? Promise.resolve(null) : getOpeningLink().catch(() => null);
    void askForLink.then((link) => dispatch(handleDynamicLink(link)));
  }, [dispatch, isLanguageReady]);
  useEffect(() => {
    if (!isLanguageReady || INDIVIDUAL_APP) return undefined;
    return onLink((link) => void dispatch(handleDynamicLink(link, true)));
  }, [dispatch, isLanguageReady]);

  const canContinueWithAppInit = dynamicLinkAction !== null && continuing.includes(dynamicLinkAction.postAction);
  return { dynamicLinkAction, canContinueWithAppInit };
};

/** Opens the dialog that a link calls for: at once while the app runs, after the loading screen for an opening link. */
export const useDynamicLinkActionExecutor = (action: DynamicLinkAction | null, isStartUpDone: boolean) => {
  const dispatch = useAppDispatch();
  const [openedInstallationChangeModal, setOpenedModal] = useState(InstallationChangeModal.NONE);
  const wasStartUpDone = useRef(false);
  const postAction = action?.postAction ?? Post.NONE;

  useEffect(() => {
    const dialog = dialogsAfterStart[postAction];
    if (isStartUpDone && !wasStartUpDone.current && dialog) setOpenedModal(dialog);
    wasStartUpDone.current = isStartUpDone;
  }, [isStartUpDone, postAction]);
  useEffect(() => {
    const dialog = dialogsAtOnce[postAction];
    if (dialog) setOpenedModal(dialog);
  }, [postAction]);

  return useMemo(() => {
    const close = () => setOpenedModal(InstallationChangeModal.NONE);
    const handleChangeInstallation = () => {
      close();
      const { alreadySelectedInstallationAppData: current, newInstallationAppData: next, providerCode } = action ?? {};
      if (current?.appName && next?.appName && providerCode) void dispatch(changeProvider(next, providerCode));
    };
    return {
      openedInstallationChangeModal,
      handleChangeInstallation,
      handleCancelInstallationSelectionModals: close,
    };
  }, [openedInstallationChangeModal, action, dispatch]);
};
