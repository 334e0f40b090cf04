import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import localizedFormat from 'dayjs/plugin/localizedFormat';

dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(isoWeek);
dayjs.extend(localizedFormat);

/** What the date library reads as an instant; a bare day means its midnight here. */
export type DateInput = string | number | Date | dayjs.Dayjs;

/** Required on demand: a locale is only evaluated once its language is asked for. */
const locales: Record<string, () => ILocale> = {
  da: () => require('dayjs/locale/da'),
  de: () => require('dayjs/locale/de'),
  es: () => require('dayjs/locale/es'),
  hr: () => require('dayjs/locale/hr'),
  nb: () => require('dayjs/locale/nb'),
  sv: () => require('dayjs/locale/sv'),
  th: () => require('dayjs/locale/th'),
};

/** The date library's locale for a language tag: the whole tag, else its first part, else English. */
export const getMatchingDateLocale = (language?: string | null) => {
  const tag = language?.toLowerCase() ?? '';
  const [prefix = ''] = tag.split('-');
  const getLocale = locales[tag] ?? locales[prefix];
  return getLocale?.().name ?? 'en';
};

export { dayjs };
