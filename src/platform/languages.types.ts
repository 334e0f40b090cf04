export type Languages = {
  /** Sets the language of the web page for screen readers and translation tools. Does nothing on phones. */
  setDocumentLanguage: (language: string) => void;
  /** Returns BCP 47 language tags, such as `en-US`, with the user's preferred language first. */
  getPreferredLanguages: () => string[];
  onLanguagesChange: (listener: () => void) => () => void;
  is24HourClock: () => Promise<boolean>;
};
