type AnalyticsParameters = Record<string, string | number | undefined>;

/** These functions do nothing in a build without the club's Firebase file. */
export type Analytics = {
  logScreenView: (screenName: string) => Promise<void>;
  logEvent: (name: string, parameters: AnalyticsParameters) => Promise<void>;
  setUserId: (id: string | null) => Promise<void>;
  setUserProperty: (name: string, value: string | null) => Promise<void>;
  setCollectionEnabled: (isEnabled: boolean) => Promise<void>;
};
