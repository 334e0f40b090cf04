import { getDatesBetweenTwoDates, getStartOfDay, getToday } from './dates';
import { type DateInput, dayjs, getMatchingDateLocale } from './dayjs';
import type { Translate } from './translator';

type OptionalDate = DateInput | null;
type Habits = {
  language: string | null;
  is24HourFormatEnabled: boolean;
  hidesOldGroupActivities: boolean;
  t: Translate;
};

const noDate = '-';

/** The start of a class: its date's time, else the bare time of day, else the fallback. */
export const getFormattedStartTime = (
  date?: OptionalDate,
  time?: { hour: number; minute: number } | null,
  is24HourFormatEnabled = false,
  language?: string | null,
  fallback = noDate,
) => {
  const pattern = is24HourFormatEnabled ? 'HH:mm' : 'LT';
  if (date) return dayjs(date).locale(getMatchingDateLocale(language)).format(pattern);
  return time ? [time.hour, time.minute].map((part) => String(part).padStart(2, '0')).join(':') : fallback;
};

/** Writes dates the way of the member's language and clock. */
export const createDateFormats = ({ language, is24HourFormatEnabled, hidesOldGroupActivities, t }: Habits) => {
  const locale = getMatchingDateLocale(language);
  const write = (date: DateInput, pattern: string) => dayjs(date).locale(locale).format(pattern);
  const writeAs =
    (pattern: string) =>
    (date?: OptionalDate, fallback = noDate) =>
      date ? write(date, pattern) : fallback;

  const getWeekDayText = (date?: OptionalDate, length?: number) =>
    date ? write(date, 'dddd').slice(0, length || 1) : noDate;

  const getDateWithMonth = (date?: OptionalDate, length?: number, hasComma = false) =>
    date ? `${write(date, 'DD')}${hasComma ? ', ' : ' '}${write(date, 'MMMM').slice(0, length || undefined)}` : noDate;

  return {
    getDatesBetweenTwoDates,
    getWeekDayText,
    getDateWithMonth,
    getDayOfMonth: writeAs('D'),
    getLocaleDate: writeAs('L'),
    getLocaleDateAndTime: writeAs('L LT'),
    getDescriptiveLocaleDate: writeAs('ll'),
    getLocaleDateWithDay: writeAs('dddd, Do MMM YYYY'),
    getLocaleTime: (date?: OptionalDate, fallback = noDate) =>
      date ? dayjs(date).format(is24HourFormatEnabled ? 'HH:mm' : 'hh:mm A') : fallback,
    getIsoDate: (date?: OptionalDate) => dayjs(date ?? undefined).toISOString(),

    /** A hint of how to type a date. */
    getLocaleDateFormat: () => dayjs.Ls[locale]?.formats.L?.toUpperCase() ?? '',

    getFormattedDuration: (
      start?: OptionalDate,
      end?: OptionalDate,
      hasDot = false,
      hasNoBlank = false,
      fallback = noDate,
    ) => {
      if (!start || !end) return fallback;
      const minutes = dayjs(end).diff(start, 'minute', true);
      return `${minutes}${hasNoBlank ? '' : ' '}${t('groupActivity:min')}${hasDot ? '.' : ''}`;
    },

    /** The heading of a day's list, from its milliseconds: "Mon. 05, January". */
    getSectionTitle: (milliseconds?: number | string | null) => {
      if (!milliseconds) return noDate;
      const weekDay = getWeekDayText(Number(milliseconds), 3);
      return `${weekDay.charAt(0).toUpperCase()}${weekDay.slice(1)}. ${getDateWithMonth(Number(milliseconds), 0, true)}`;
    },

    getDateRangeWithMonthAndYear: (start?: OptionalDate, end?: OptionalDate) => {
      const last = end || start;
      if (!last) return noDate;
      const days = [start, end].filter(Boolean).map((date) => getDateWithMonth(date, 3));
      return `${days.join(' - ')}, ${dayjs(last).year()}`;
    },

    /** From when on classes are listed. */
    getStartDateForGroupActivities: () => (hidesOldGroupActivities ? getToday() : getStartOfDay(0)),
  };
};
