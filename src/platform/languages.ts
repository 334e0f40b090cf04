import { getCalendars, getLocales } from 'expo-localization';
import { AppState, Platform } from 'react-native';
import type { Languages } from './languages.types';

export const setDocumentLanguage: Languages['setDocumentLanguage'] = () => {};

export const getPreferredLanguages: Languages['getPreferredLanguages'] = () =>
  getLocales().map((locale) => locale.languageTag);

/** Checks the languages whenever the app returns to the foreground, because the user changes them in the system
 * settings. */
export const onLanguagesChange: Languages['onLanguagesChange'] = (listener) => {
  let previousLanguages = getPreferredLanguages().join();
  const subscription = AppState.addEventListener('change', (state) => {
    const currentLanguages = getPreferredLanguages().join();
    if (state !== 'active' || currentLanguages === previousLanguages) return;
    previousLanguages = currentLanguages;
    listener();
  });
  return () => subscription.remove();
};

/** The phone's setting counts only on Android. iOS always gets the 24-hour clock. */
export const is24HourClock: Languages['is24HourClock'] = async () =>
  Platform.OS !== 'android' || getCalendars()[0].uses24hourClock === true;
