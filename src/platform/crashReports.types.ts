/** These functions do nothing in a build without the club's Firebase file. */
export type CrashReports = {
  recordError: (error: Error) => Promise<void>;
  setUserId: (id: string) => Promise<void>;
};
