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

/** Both kinds of status begin with NOT_SEARCHED and SEARCHING. */
const isSearching = (status: AppDataStatus | TokenStatus) => status <= 1;

const isLoginPending = (app: AppDataStatus, token: TokenStatus, initialData: InitialDataStatus) => {
  if (app !== AppDataStatus.FOUND) return false;
  if (isSearching(token)) return true;
  return token === TokenStatus.FOUND && (initialData === null || initialData === 'loading');
};

const chooseLoginOrHome = (
  app: AppDataStatus,
  token: TokenStatus,
  initialData: InitialDataStatus,
  isGuest: boolean,
) => {
  if (isGuest) return Screens.HOME;
  if (token === TokenStatus.FOUND && !(app === AppDataStatus.FOUND && initialData === 'failed')) return Screens.HOME;
  if (token === TokenStatus.GOT_FROM_REQUEST && initialData === 'success') return Screens.HOME;
  return Screens.LOGIN;
};

/** For generic builds, whose user chooses the installation. */
export const getCurrentScreen = (
  app: AppDataStatus,
  token: TokenStatus,
  initialData: InitialDataStatus,
  showLogo: boolean,
  isGuest: boolean,
) => {
  if (isSearching(app) || isLoginPending(app, token, initialData)) return Screens.LOADING;
  if (app === AppDataStatus.GOT_FROM_REQUEST && showLogo) return Screens.LOGO_SPLASH;
  if (app !== AppDataStatus.FOUND && app !== AppDataStatus.GOT_FROM_REQUEST) return Screens.INSTALLATION_SELECTION;
  return chooseLoginOrHome(app, token, initialData, isGuest);
};

const unsettled = [AppDataStatus.NOT_FOUND, AppDataStatus.REQUESTING, AppDataStatus.REQUEST_FAILED];

/** For builds that are bound to one installation: without its data there is nothing but to wait. */
export const getCurrentScreenForIndividualApp = (
  app: AppDataStatus,
  token: TokenStatus,
  initialData: InitialDataStatus,
  isGuest: boolean,
) => {
  if (isSearching(app) || unsettled.includes(app) || isLoginPending(app, token, initialData)) return Screens.LOADING;
  return chooseLoginOrHome(app, token, initialData, isGuest);
};
