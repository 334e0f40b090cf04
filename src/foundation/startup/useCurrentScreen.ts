import { useEffect, useRef, useState } from 'react';
import { hideSplash } from '@/platform/splash';
import { LOGO_SPLASH_DURATION_MS, MAX_SPLASH_DURATION_MS } from '../config/constants';
import { INDIVIDUAL_APP } from '../config/settings';
import { AppDataStatus } from '../store/app/reducer';
import { useAppSelector, useFields } from '../store/hooks';
import { getCurrentScreen, getCurrentScreenForIndividualApp, Screens } from './currentScreen';

/** The first screen needs a moment to be drawn before the system's splash may go. */
const FIRST_DRAWING_MS = 100;

/** Whether the logo of an installation just fetched still shows. */
export const useLogoSplashHandler = () => {
  const status = useAppSelector((state) => state.app.appDataStatus);
  const [showLogo, setShowLogo] = useState(true);
  useEffect(() => {
    if (status === AppDataStatus.CLEARED) setShowLogo(true);
    if (status !== AppDataStatus.GOT_FROM_REQUEST) return undefined;
    setShowLogo(true);
    const timer = setTimeout(() => setShowLogo(false), LOGO_SPLASH_DURATION_MS);
    return () => clearTimeout(timer);
  }, [status]);
  return showLogo;
};

export const useCurrentScreen = (showLogo: boolean) => {
  const { appDataStatus, loadedInitialDataStatus, isGuestUser } = useFields(
    'app',
    'appDataStatus',
    'loadedInitialDataStatus',
    'isGuestUser',
  );
  const tokenStatus = useAppSelector((state) => state.auth.tokenStatus);
  return INDIVIDUAL_APP
    ? getCurrentScreenForIndividualApp(appDataStatus, tokenStatus, loadedInitialDataStatus, isGuestUser)
    : getCurrentScreen(appDataStatus, tokenStatus, loadedInitialDataStatus, showLogo, isGuestUser);
};

const useLeavingLoading = (screen: Screens, onLeave: () => void) => {
  const last = useRef(screen);
  useEffect(() => {
    if (last.current === Screens.LOADING && screen !== Screens.LOADING) onLeave();
    last.current = screen;
  });
};

/** True for good once the loading screen has gone for the first time. */
export const useAppInitializationTracker = (screen: Screens) => {
  const [isDone, setIsDone] = useState(false);
  useLeavingLoading(screen, () => setIsDone(true));
  return isDone;
};

export const useSplashScreenHandler = (screen: Screens) => {
  useEffect(() => {
    const timer = setTimeout(() => void hideSplash(), MAX_SPLASH_DURATION_MS);
    return () => clearTimeout(timer);
  }, []);
  useLeavingLoading(screen, () => setTimeout(() => void hideSplash(), FIRST_DRAWING_MS));
};

/** A loading page that goes at once costs more than it tells. */
const NOTICEABLE_MS = 200;

/** True once a start has taken so long that somebody wonders. */
export const useNoticeableWait = () => {
  const [isNoticeable, setIsNoticeable] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsNoticeable(true), NOTICEABLE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isNoticeable;
};
