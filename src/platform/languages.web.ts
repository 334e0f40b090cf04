/*
 * Takes the preferred languages and their changes from the browser, and writes the app's language
 * to the page's root element.
 */
import type { Languages } from './languages.types';

export const setDocumentLanguage: Languages['setDocumentLanguage'] = (language) => {
  document.documentElement.lang = language;
};

/**
 * Copies the list, because the browser's own array is read-only.
 */
export const getPreferredLanguages: Languages['getPreferredLanguages'] = () => [...navigator.languages];

export const onLanguagesChange: Languages['onLanguagesChange'] = (listener) => {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
};

export const is24HourClock: Languages['is24HourClock'] = async () => true;
