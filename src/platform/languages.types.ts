export type Languages = {
  /** Says which language the texts are in, to readers and translators of a web page. */
  declareLanguage: (language: string) => void;
  /** BCP-47 tags, the user's favourite first. */
  getPreferredLanguages: () => string[];
  onLanguagesChange: (listener: () => void) => () => void;
  is24HourClock: () => Promise<boolean>;
};
