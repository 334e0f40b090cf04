/*
 * Gathers the language, the clock format, a setting and the translate function, and rebuilds the
 * date functions only when one of them changes.
 */
import { useMemo } from 'react';
import { createDateFormats } from '../util/dateFormats';
import { useCurrentLanguage, useTranslation } from '../util/translator';
import { useAppSelector } from './hooks';
import { useSetting } from './useSetting';

/** Returns the functions of `createDateFormats` for the phone's language and clock and the club's settings. */
export function useDateTimeHelper() {
  const { t } = useTranslation();
  const language = useCurrentLanguage();
  const is24HourFormatEnabled = useAppSelector(({ app }) => app.is24HourFormatEnabled);
  // A setting that is undefined or null becomes false, so classes are then listed from the start
  // of today.
  const hidesOldGroupActivities = Boolean(useSetting('internetHideOldGroupActivities'));
  return useMemo(
    () => createDateFormats({ language, is24HourFormatEnabled, hidesOldGroupActivities, t }),
    [language, is24HourFormatEnabled, hidesOldGroupActivities, t],
  );
}
