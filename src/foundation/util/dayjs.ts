import dayjs from 'dayjs';
import da from 'dayjs/locale/da';
import de from 'dayjs/locale/de';
import es from 'dayjs/locale/es';
import hr from 'dayjs/locale/hr';
import nb from 'dayjs/locale/nb';
import sv from 'dayjs/locale/sv';
import th from 'dayjs/locale/th';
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

/** Functions, because a locale is only evaluated, and so made known to the date library, when its language is asked for. */
const locales: Record<string, () => ILocale> = {
  da: () => da,
  de: () => de,
  es: () => es,
  hr: () => hr,
  nb: () => nb,
  sv: () => sv,
  th: () => th,
};

/** The date library's locale for a language tag: the whole tag, else its first part, else English. */
export const getMatchingDateLocale = (language?: string | null) => {
  const tag = language?.toLowerCase() ?? '';
  const [prefix = ''] = tag.split('-');
  const getLocale = locales[tag] ?? locales[prefix];
  return getLocale?.().name ?? 'en';
};

export { dayjs };
