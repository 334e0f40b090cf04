import { getDatesBetweenTwoDates, getStartOfDay, getToday } from './dates';
import { type DateInput, dayjs, getMatchingDateLocale } from './dayjs';
import type { Translate } from './translator';

type OptionalDate = DateInput | null;
type DateFormatSettings = {
  language: string | null;
  is24HourFormatEnabled: boolean;
  hidesOldGroupActivities: boolean;
  t: Translate;
};

const missingDateText = '-';

/** Formats the start time of a class: the time in `date`, otherwise `time`, otherwise `fallback`. */
export const getFormattedStartTime = (
  date?: OptionalDate,
  time?: { hour: number; minute: number } | null,
  is24HourFormatEnabled = false,
  language?: string | null,
  fallback = missingDateText,
) => {
  const pattern = is24HourFormatEnabled ? 'HH:mm' : 'LT';
  if (date) return dayjs(date).locale(getMatchingDateLocale(language)).format(pattern);
  return time ? [time.hour, time.minute].map((part) => String(part).padStart(2, '0')).join(':') : fallback;
};

/** Creates the functions that format dates for a language and a 12- or 24-hour clock. A missing date becomes "-",
 * unless the call passes a different fallback. */
export const createDateFormats = ({
  language,
  is24HourFormatEnabled,
  hidesOldGroupActivities,
  t,
}: DateFormatSettings) => {
  const locale = getMatchingDateLocale(language);
  const formatDate = (date: DateInput, pattern: string) => dayjs(date).locale(locale).format(pattern);
  const createFormatter =
    (pattern: string) =>
    (date?: OptionalDate, fallback = missingDateText) =>
      date ? formatDate(date, pattern) : fallback;

  /** Returns the first `length` letters of the weekday's name. The default is one letter. */
  const getWeekDayText = (date?: OptionalDate, length?: number) =>
    date ? formatDate(date, 'dddd').slice(0, length || 1) : missingDateText;

  /** Returns a date such as "05 January". `length` shortens the month's name: 3 makes it "Jan", 0 leaves it whole. */
  const getDateWithMonth = (date?: OptionalDate, length?: number, hasComma = false) =>
    date
      ? `${formatDate(date, 'DD')}${hasComma ? ', ' : ' '}${formatDate(date, 'MMMM').slice(0, length || undefined)}`
      : missingDateText;

  return {
    getDatesBetweenTwoDates,
    getWeekDayText,
    getDateWithMonth,
    getDayOfMonth: createFormatter('D'),
    getLocaleDate: createFormatter('L'),
    getLocaleDateAndTime: createFormatter('L LT'),
    getDescriptiveLocaleDate: createFormatter('ll'),
    getLocaleDateWithDay: createFormatter('dddd, Do MMM YYYY'),
    getLocaleTime: (date?: OptionalDate, fallback = missingDateText) =>
      date ? dayjs(date).format(is24HourFormatEnabled ? 'HH:mm' : 'hh:mm A') : fallback,
    /** Without a date, returns the current time. */
    getIsoDate: (date?: OptionalDate) => dayjs(date ?? undefined).toISOString(),

    /** Returns the format in which the member should type a date, for example "MM/DD/YYYY". */
    getLocaleDateFormat: () => dayjs.Ls[locale]?.formats.L?.toUpperCase() ?? '',

    getFormattedDuration: (
      start?: OptionalDate,
      end?: OptionalDate,
      hasDot = false,
      hasNoBlank = false,
      fallback = missingDateText,
    ) => {
      if (!start || !end) return fallback;
      const minutes = dayjs(end).diff(start, 'minute', true);
      return `${minutes}${hasNoBlank ? '' : ' '}${t('groupActivity:min')}${hasDot ? '.' : ''}`;
    },

    /** The heading above the entries of a day: "Mon. 05, January". */
    getSectionTitle: (milliseconds?: number | string | null) => {
      if (!milliseconds) return missingDateText;
      const weekDay = getWeekDayText(Number(milliseconds), 3);
      const capitalizedWeekDay = weekDay.charAt(0).toUpperCase() + weekDay.slice(1);
      return `${capitalizedWeekDay}. ${getDateWithMonth(Number(milliseconds), 0, true)}`;
    },

    getDateRangeWithMonthAndYear: (start?: OptionalDate, end?: OptionalDate) => {
      const lastDay = end || start;
      if (!lastDay) return missingDateText;
      const formattedDays = [start, end].filter(Boolean).map((date) => getDateWithMonth(date, 3));
      return `${formattedDays.join(' - ')}, ${dayjs(lastDay).year()}`;
    },

    /** Returns the time from which classes are listed: now if the club hides earlier classes, otherwise the start of
     * today. */
    getStartDateForGroupActivities: () => (hidesOldGroupActivities ? getToday() : getStartOfDay(0)),
  };
};
