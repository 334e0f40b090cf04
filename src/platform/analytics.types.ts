type AnalyticsParameters = Record<string, string | number | undefined>;

/** Every call is harmless in a build without the club's analytics settings. */
export type Analytics = {
  logScreenView: (screenName: string) => Promise<void>;
  logEvent: (name: string, parameters: AnalyticsParameters) => Promise<void>;
  setUserId: (id: string | null) => Promise<void>;
  setUserProperty: (name: string, value: string | null) => Promise<void>;
  setCollectionEnabled: (isEnabled: boolean) => Promise<void>;
};
