import { useEffect, useState } from 'react';
import { onLanguagesChange } from '@/platform/languages';
import { MAX_LANGUAGE_LOAD_TIMEOUT_MS } from '../config/constants';
import { updateAppLanguageAction } from '../store/app/actions';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { applyDeviceLanguage, useCurrentLanguage } from '../util/translator';

/** Answers whether start-up may go on: the language is known, or has taken too long. */
export const useLanguageChangeHandler = () => {
  const dispatch = useAppDispatch();
  const language = useCurrentLanguage();
  const knownLanguage = useAppSelector((state) => state.app.currentLanguage);
  const [hasTimedOut, setHasTimedOut] = useState(false);

  useEffect(() => onLanguagesChange(() => void applyDeviceLanguage()), []);
  useEffect(() => {
    if (language) dispatch(updateAppLanguageAction(language));
  }, [dispatch, language]);
  useEffect(() => {
    const timer = setTimeout(() => setHasTimedOut(true), MAX_LANGUAGE_LOAD_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, []);

  return Boolean(knownLanguage) || hasTimedOut;
};
