/*
 * Checks that month titles, weekday names and the grid of days follow the language.
 */
import { getFirstWeekDay, getMonthTitle, getWeekDayNames, getWeeks } from './month';

// Thai and a missing language get English names and weeks that start on Sunday.
it.each([
  { language: 'en-US', title: 'March 2024', weekDay: 'SUN' },
  { language: 'hr-HR', title: 'Ožujak 2024', weekDay: 'PON' },
  { language: 'nb-NO', title: 'Mars 2024', weekDay: 'MAN' },
  { language: 'th-TH', title: 'March 2024', weekDay: 'SUN' },
  { language: null, title: 'March 2024', weekDay: 'SUN' },
])(
  'calls March 2024 "$title" and starts its weeks with $weekDay in the language $language',
  ({ language, title, weekDay }) => {
    expect(getMonthTitle('2024-03-31', language)).toBe(title);
    expect(getWeekDayNames(language)[0]).toBe(weekDay);
  },
);

// 1 September 2024 is a Sunday, day 0. With weeks from Monday, (0 - 1 + 7) % 7 = 6 cells stay
// empty before it; with weeks from Sunday, none do.
it.each([
  { month: '2024-09-15', language: 'en-US', firstWeek: [1, 2, 3, 4, 5, 6, 7], days: 30 },
  { month: '2024-09-15', language: 'sv-SE', firstWeek: [null, null, null, null, null, null, 1], days: 30 },
  { month: '2024-02-01', language: 'en-US', firstWeek: [null, null, null, null, 1, 2, 3], days: 29 },
])(
  'lists $firstWeek as the first week in the month of $month if the language is $language',
  ({ month, language, firstWeek, days }) => {
    const weeks = getWeeks(month, getFirstWeekDay(language));
    expect(weeks[0]?.map((day) => day && Number(day.slice(-2)))).toEqual(firstWeek);
    // The grid has 42 cells, so the empty ones are dropped before counting.
    expect(weeks.flat().filter(Boolean)).toHaveLength(days);
  },
);
