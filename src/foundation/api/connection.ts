import type { OwnErrorCode } from '../util/errors';

/** What the requests need to know of the running app. Start-up hands it over, so that this folder knows no store. */
export type AppConnection = {
  getApiUrl: () => string | null;
  getLanguage: () => string | null;
  /** A login may lie on the device without anybody being in. */
  isMemberIn: () => boolean;
  /** The club no longer accepts the member's login: nothing but a new one helps. */
  onLoginEnded: (code: OwnErrorCode) => Promise<void>;
};

let connection: AppConnection = {
  getApiUrl: () => null,
  getLanguage: () => null,
  isMemberIn: () => true,
  onLoginEnded: async () => {},
};

export const connectApi = (appConnection: AppConnection) => {
  connection = appConnection;
};

export const reduxApiUrlResolver = () => connection.getApiUrl() ?? '';
export const reduxLanguageResolver = () => connection.getLanguage() ?? '';
export const isMemberIn = () => connection.isMemberIn();
export const endLogin = (code: OwnErrorCode) => connection.onLoginEnded(code);
