import { useEffect } from 'react';
import { vyrAuthDataManager } from '../api/login';
import { screens } from '../navigation/screens';
import { tabScreens } from '../navigation/tabScreens';
import { useAppSelector } from '../store/hooks';
import { logProblem } from '../util/log';

/** Loads the code of the screens that a member sees first after the login. */
const preloadHome = () => {
  void screens.BottomTab?.preload?.();
  void tabScreens.Explore.preload?.();
};

/** Preloads the home page if a login is stored, long before the member's initial data arrives. */
export const preloadHomeForStoredLogin = async () => {
  try {
    if (await vyrAuthDataManager.hasLogin()) preloadHome();
  } catch (error) {
    logProblem('The stored login is unreadable:', error);
  }
};

/** Preloads the home page after a login, while the member's initial data is still loading. */
export const usePreloadHome = () => {
  const isMemberLoggedIn = useAppSelector(({ auth }) => auth.customerId !== null);
  useEffect(() => {
    if (isMemberLoggedIn) preloadHome();
  }, [isMemberLoggedIn]);
};
