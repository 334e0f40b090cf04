import { dayMonthTranslations } from '@/foundation/config/calendarNames';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { type DateInput, dayjs, getMatchingDateLocale } from '@/foundation/util/dayjs';

const DAYS_OF_WEEK = 7;
/** As many as a month can touch: always showing them keeps what stands below in its place. */
const WEEKS = 6;

/** Sunday is 0. */
export const getFirstWeekDay = (language?: string | null) => dayjs.Ls[getMatchingDateLocale(language)]?.weekStart ?? 0;

const getNames = (language?: string | null) =>
  dayMonthTranslations[language?.split('-')[0] ?? ''] ?? dayMonthTranslations.en;

export const getWeekDayNames = (language?: string | null) => {
  const names = getNames(language)?.dayNamesShort ?? [];
  const firstDay = getFirstWeekDay(language);
  return [...names.slice(firstDay), ...names.slice(0, firstDay)];
};

export const getMonthTitle = (month: DateInput, language?: string | null) =>
  `${getNames(language)?.monthNames[dayjs(month).month()]?.trim()} ${dayjs(month).year()}`;

/** The month's weeks, with null where days of its neighbours would stand. */
export const getWeeks = (month: DateInput, firstDay: number) => {
  const first = dayjs(month).startOf('month');
  const daysBefore = (first.day() - firstDay + DAYS_OF_WEEK) % DAYS_OF_WEEK;
  const getDay = (place: number) => {
    const day = first.add(place - daysBefore, 'day');
    return day.isSame(first, 'month') ? getDateWithAPIFormat(day) : null;
  };
  return Array.from({ length: WEEKS }, (_, week) =>
    Array.from({ length: DAYS_OF_WEEK }, (_, weekDay) => getDay(week * DAYS_OF_WEEK + weekDay)),
  );
};
