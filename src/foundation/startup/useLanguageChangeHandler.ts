import { useEffect, useState } from 'react';
import { onLanguagesChange } from '@/platform/languages';
import { MAX_LANGUAGE_LOAD_TIMEOUT_MS } from '../config/constants';
import { updateAppLanguageAction } from '../store/app/actions';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { applyDeviceLanguage, useCurrentLanguage } from '../util/translator';

/** Loads the texts again when the phone's language changes, and puts the current language into the store. Returns true
 * when startup can continue, because the first texts have loaded or have taken too long. */
export const useLanguageChangeHandler = () => {
  const dispatch = useAppDispatch();
  const language = useCurrentLanguage();
  const languageInStore = useAppSelector((state) => state.app.currentLanguage);
  const [hasTimedOut, setHasTimedOut] = useState(false);

  useEffect(() => onLanguagesChange(() => void applyDeviceLanguage()), []);
  useEffect(() => {
    if (language) dispatch(updateAppLanguageAction(language));
  }, [dispatch, language]);
  useEffect(() => {
    const timer = setTimeout(() => setHasTimedOut(true), MAX_LANGUAGE_LOAD_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, []);

  return Boolean(languageInStore) || hasTimedOut;
};
