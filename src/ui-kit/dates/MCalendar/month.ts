import { dayMonthTranslations } from '@/foundation/config/calendarNames';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { type DateInput, dayjs, getMatchingDateLocale } from '@/foundation/util/dayjs';

const DAYS_PER_WEEK = 7;
/** A month spans up to six weeks. The calendar always shows six, so that its height doesn't change. */
const SHOWN_WEEKS = 6;

/** Returns the first day of the week. Sunday is 0. */
export const getFirstWeekDay = (language?: string | null) => dayjs.Ls[getMatchingDateLocale(language)]?.weekStart ?? 0;

const getNames = (language?: string | null) =>
  dayMonthTranslations[language?.split('-')[0] ?? ''] ?? dayMonthTranslations.en;

export const getWeekDayNames = (language?: string | null) => {
  const names = getNames(language)?.dayNamesShort ?? [];
  const firstWeekDay = getFirstWeekDay(language);
  return [...names.slice(firstWeekDay), ...names.slice(0, firstWeekDay)];
};

export const getMonthTitle = (month: DateInput, language?: string | null) =>
  `${getNames(language)?.monthNames[dayjs(month).month()]?.trim()} ${dayjs(month).year()}`;

/** Returns the weeks of a month, with null in place of days that belong to the previous or next month. */
export const getWeeks = (month: DateInput, firstWeekDay: number) => {
  const firstOfMonth = dayjs(month).startOf('month');
  const emptyCellsBefore = (firstOfMonth.day() - firstWeekDay + DAYS_PER_WEEK) % DAYS_PER_WEEK;
  const getDayInCell = (cellIndex: number) => {
    const day = firstOfMonth.add(cellIndex - emptyCellsBefore, 'day');
    return day.isSame(firstOfMonth, 'month') ? getDateWithAPIFormat(day) : null;
  };
  return Array.from({ length: SHOWN_WEEKS }, (_, week) =>
    Array.from({ length: DAYS_PER_WEEK }, (_, weekDay) => getDayInCell(week * DAYS_PER_WEEK + weekDay)),
  );
};
