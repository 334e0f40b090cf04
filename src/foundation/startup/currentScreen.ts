import { AppDataStatus, type AppState } from '../store/app/reducer';
import { TokenStatus } from '../store/auth/reducer';

export enum Screens {
  LOADING,
  LOGO_SPLASH,
  INSTALLATION_SELECTION,
  LOGIN,
  HOME,
}

type InitialDataStatus = AppState['loadedInitialDataStatus'];

/** True until the search on the phone has ended. In both enums, 0 is NOT_SEARCHED and 1 is SEARCHING. */
const isSearchPending = (status: AppDataStatus | TokenStatus) => status <= 1;

/** True while the startup looks for a stored login, or loads the member's initial data with it. Both happen only if the
 * club's data was found on the phone, too. */
const isLoginPending = (app: AppDataStatus, token: TokenStatus, initialData: InitialDataStatus) => {
  if (app !== AppDataStatus.FOUND) return false;
  if (isSearchPending(token)) return true;
  return token === TokenStatus.FOUND && (initialData === null || initialData === 'loading');
};

/** Returns the home page for guests and for members whose initial data has loaded, otherwise the login page. */
const chooseLoginOrHome = (
  app: AppDataStatus,
  token: TokenStatus,
  initialData: InitialDataStatus,
  isGuest: boolean,
) => {
  if (isGuest) return Screens.HOME;
  // After a new login, the login page stays open until the initial data has loaded.
  if (token === TokenStatus.GOT_FROM_REQUEST) return initialData === 'success' ? Screens.HOME : Screens.LOGIN;
  if (token !== TokenStatus.FOUND) return Screens.LOGIN;
  // The login was stored on the phone. By now, its initial data has loaded or failed to load (see `isLoginPending`).
  const hasStartupFailed = app === AppDataStatus.FOUND && initialData === 'failed';
  return hasStartupFailed ? Screens.LOGIN : Screens.HOME;
};

/** Returns the current screen of the generic app, whose users first enter the code of their club. `showLogo` is true
 * until the logo of a newly loaded club has been shown long enough. */
export const getCurrentScreen = (
  app: AppDataStatus,
  token: TokenStatus,
  initialData: InitialDataStatus,
  showLogo: boolean,
  isGuest: boolean,
) => {
  if (isSearchPending(app) || isLoginPending(app, token, initialData)) return Screens.LOADING;
  if (app === AppDataStatus.GOT_FROM_REQUEST && showLogo) return Screens.LOGO_SPLASH;
  if (app !== AppDataStatus.FOUND && app !== AppDataStatus.GOT_FROM_REQUEST) return Screens.INSTALLATION_SELECTION;
  return chooseLoginOrHome(app, token, initialData, isGuest);
};

/** The statuses of the club's data for which an app for a single club shows the loading page. `CLEARED` isn't one of
 * them, because it only occurs when a member changes the club, which such an app doesn't offer. */
const statusesThatShowLoading = [
  AppDataStatus.NOT_SEARCHED,
  AppDataStatus.SEARCHING,
  AppDataStatus.NOT_FOUND,
  AppDataStatus.REQUESTING,
  AppDataStatus.REQUEST_FAILED,
];

/** Returns the current screen of an app that is built for a single club. It shows the loading page until the club's
 * data and any stored login have loaded. */
export const getCurrentScreenForIndividualApp = (
  app: AppDataStatus,
  token: TokenStatus,
  initialData: InitialDataStatus,
  isGuest: boolean,
) => {
  if (statusesThatShowLoading.includes(app) || isLoginPending(app, token, initialData)) return Screens.LOADING;
  return chooseLoginOrHome(app, token, initialData, isGuest);
};
