import type { AppErrorCode } from '../util/errors';

/** What the services need from the running app. The app passes it to `connectApi` at the start, so that this folder
 * needn't import the store. */
export type AppConnection = {
  getApiUrl: () => string | null;
  getLanguage: () => string | null;
  /** False for a stored login until the member's initial data has loaded. */
  isMemberLoggedIn: () => boolean;
  /** Called when the server no longer accepts the login, so that the member must log in again. */
  onLoginEnded: (code: AppErrorCode) => Promise<void>;
};

let connection: AppConnection = {
  getApiUrl: () => null,
  getLanguage: () => null,
  isMemberLoggedIn: () => true,
  onLoginEnded: async () => {},
};

export const connectApi = (appConnection: AppConnection) => {
  connection = appConnection;
};

export const reduxApiUrlResolver = () => connection.getApiUrl() ?? '';
export const reduxLanguageResolver = () => connection.getLanguage() ?? '';
export const isMemberLoggedIn = () => connection.isMemberLoggedIn();
/** Makes the app log the member out and show the error with this code. */
export const reportLoginEnded = (code: AppErrorCode) => connection.onLoginEnded(code);
