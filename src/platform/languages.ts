import { getCalendars, getLocales } from 'expo-localization';
import { AppState, Platform } from 'react-native';
import type { Languages } from './languages.types';

export const declareLanguage: Languages['declareLanguage'] = () => {};

export const getPreferredLanguages: Languages['getPreferredLanguages'] = () =>
  getLocales().map((locale) => locale.languageTag);

/** The user changes languages in the system settings, so coming back from there is the moment to look again. */
export const onLanguagesChange: Languages['onLanguagesChange'] = (listener) => {
  let known = getPreferredLanguages().join();
  const subscription = AppState.addEventListener('change', (state) => {
    const current = getPreferredLanguages().join();
    if (state !== 'active' || current === known) return;
    known = current;
    listener();
  });
  return () => subscription.remove();
};

/** Only Android lets the user choose the clock apart from the language. */
export const is24HourClock: Languages['is24HourClock'] = async () =>
  Platform.OS !== 'android' || getCalendars()[0].uses24hourClock === true;
