import { useEffect, useRef, useState } from 'react';
import { hideSplash } from '@/platform/splash';
import { LOGO_SPLASH_DURATION_MS, MAX_SPLASH_DURATION_MS } from '../config/constants';
import { INDIVIDUAL_APP } from '../config/settings';
import { AppDataStatus } from '../store/app/reducer';
import { useAppSelector, useSliceFields } from '../store/hooks';
import { getCurrentScreen, getCurrentScreenForIndividualApp, Screens } from './currentScreen';

/** The time that the first screen gets to render before the splash screen disappears. */
const FIRST_RENDER_MS = 100;

/** Returns true until the logo of a newly loaded club has been shown long enough. */
export const useLogoSplashHandler = () => {
  const status = useAppSelector((state) => state.app.appDataStatus);
  const [showLogo, setShowLogo] = useState(true);
  useEffect(() => {
    const hasNewClub = status === AppDataStatus.GOT_FROM_REQUEST;
    // Also when the previous club is cleared, so that the login page doesn't appear for a moment before the logo.
    if (hasNewClub || status === AppDataStatus.CLEARED) setShowLogo(true);
    if (!hasNewClub) return undefined;
    const timer = setTimeout(() => setShowLogo(false), LOGO_SPLASH_DURATION_MS);
    return () => clearTimeout(timer);
  }, [status]);
  return showLogo;
};

/** Returns what the app shows at the top level: the loading page, the club's logo, the choice of a club, the login page
 * or the home page. An app for a single club (`INDIVIDUAL_APP`) has no logo page and no choice of a club. */
export const useCurrentScreen = (showLogo: boolean) => {
  const { appDataStatus, loadedInitialDataStatus, isGuestUser } = useSliceFields(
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

const useOnLoadingEnd = (screen: Screens, onLoadingEnd: () => void) => {
  const previousScreen = useRef(screen);
  useEffect(() => {
    if (previousScreen.current === Screens.LOADING && screen !== Screens.LOADING) onLoadingEnd();
    previousScreen.current = screen;
  });
};

/** Returns true once the loading page has closed for the first time, and stays true. */
export const useAppInitializationTracker = (screen: Screens) => {
  const [isDone, setIsDone] = useState(false);
  useOnLoadingEnd(screen, () => setIsDone(true));
  return isDone;
};

/** Hides the splash screen once the loading page has closed, or after a few seconds at the latest. */
export const useSplashScreenHandler = (screen: Screens) => {
  useEffect(() => {
    const timer = setTimeout(() => void hideSplash(), MAX_SPLASH_DURATION_MS);
    return () => clearTimeout(timer);
  }, []);
  useOnLoadingEnd(screen, () => setTimeout(() => void hideSplash(), FIRST_RENDER_MS));
};

/** If startup is faster than this, no loading page appears, because it would only flicker. */
const SLOW_STARTUP_MS = 200;

export const useIsStartupSlow = () => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SLOW_STARTUP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSlow;
};
