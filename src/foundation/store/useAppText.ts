/*
 * Prefers the text in the app state. An empty text counts as missing too, and gives way to the
 * translation.
 */
import type { AppTexts } from '../models/records';
import { useTranslation } from '../util/translator';
import { useAppSelector } from './hooks';

export const useAppText = (key: keyof AppTexts) => {
  const { t } = useTranslation('appTexts');
  const ownText = useAppSelector((state) => state.app.texts?.[key]);
  return ownText || t(key);
};
