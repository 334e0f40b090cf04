export type Languages = {
  /** BCP-47 tags, the user's favourite first. */
  getPreferredLanguages: () => string[];
  onLanguagesChange: (listener: () => void) => () => void;
  is24HourClock: () => Promise<boolean>;
};
