import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import localizedFormat from 'dayjs/plugin/localizedFormat';

dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(isoWeek);
dayjs.extend(localizedFormat);

/** A date in any form that Day.js reads. A string without a time means midnight in the phone's time zone. */
export type DateInput = string | number | Date | dayjs.Dayjs;

/** The date locales. Each is loaded only when its language is needed. */
const locales: Record<string, () => ILocale> = {
  da: () => require('dayjs/locale/da'),
  de: () => require('dayjs/locale/de'),
  es: () => require('dayjs/locale/es'),
  hr: () => require('dayjs/locale/hr'),
  nb: () => require('dayjs/locale/nb'),
  sv: () => require('dayjs/locale/sv'),
  th: () => require('dayjs/locale/th'),
};

/** Finds the Day.js locale for a language tag such as "sv-SE" by the whole tag or its first part. Falls back to
 * English. */
export const getMatchingDateLocale = (language?: string | null) => {
  const tag = language?.toLowerCase() ?? '';
  const [prefix = ''] = tag.split('-');
  const getLocale = locales[tag] ?? locales[prefix];
  return getLocale?.().name ?? 'en';
};

export { dayjs };
