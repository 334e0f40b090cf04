/** What the requests need to know of the running app. Start-up hands it over, so that this folder knows no store. */
export type AppConnection = {
  getApiUrl: () => string | null;
  getLanguage: () => string | null;
  /** The club no longer accepts the member's password: nothing but a new login helps. */
  onPasswordExpired: () => Promise<void>;
};

let connection: AppConnection = {
  getApiUrl: () => null,
  getLanguage: () => null,
  onPasswordExpired: async () => {},
};

export const connectApi = (appConnection: AppConnection) => {
  connection = appConnection;
};

export const reduxApiUrlResolver = () => connection.getApiUrl() ?? '';
export const reduxLanguageResolver = () => connection.getLanguage() ?? '';
export const endExpiredLogin = () => connection.onPasswordExpired();
