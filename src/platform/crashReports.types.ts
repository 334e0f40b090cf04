/** Every call is harmless in a build without the club's crash-report settings. */
export type CrashReports = {
  recordError: (error: Error) => Promise<void>;
  setUserId: (id: string) => Promise<void>;
};
