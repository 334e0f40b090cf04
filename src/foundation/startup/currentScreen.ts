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
  // A stored login is only used together with a stored club. By now, its initial data has loaded or failed to load.
  const hasInitialDataFailed = app === AppDataStatus.FOUND && initialData === 'failed';
  if (token === TokenStatus.FOUND && !hasInitialDataFailed) return Screens.HOME;
  if (token === TokenStatus.GOT_FROM_REQUEST && initialData === 'success') return Screens.HOME;
  return Screens.LOGIN;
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

const statusesWithoutAppData = [AppDataStatus.NOT_FOUND, AppDataStatus.REQUESTING, AppDataStatus.REQUEST_FAILED];

/** Returns the current screen of an app that is built for a single club. It shows the loading page until the club's
 * data and any stored login have loaded. */
export const getCurrentScreenForIndividualApp = (
  app: AppDataStatus,
  token: TokenStatus,
  initialData: InitialDataStatus,
  isGuest: boolean,
) => {
  if (isSearchPending(app) || statusesWithoutAppData.includes(app) || isLoginPending(app, token, initialData))
    return Screens.LOADING;
  return chooseLoginOrHome(app, token, initialData, isGuest);
};
