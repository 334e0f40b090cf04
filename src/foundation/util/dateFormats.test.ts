/*
 * Checks the date texts for several languages and both clocks. Most tests build the formatters
 * with `create` and pass in the same `start`, while getFormattedStartTime is called directly,
 * because it takes its language and clock as arguments.
 */
import { createDateFormats, getFormattedStartTime } from './dateFormats';
import { getMatchingDateLocale } from './dayjs';
import { getTranslate } from './translator';

const create = (language: string | null, is24HourFormatEnabled = true) =>
  createDateFormats({ language, is24HourFormatEnabled, hidesOldGroupActivities: false, t: getTranslate() });
/**
 * Without an offset this is read as local time, so the expected texts hold in every time zone.
 */
const start = '2024-01-05T14:05';

// Only the language matters, not the region. French has no locale here and falls back to English,
// as a missing language does.
it.each([
  { language: 'sv-SE', locale: 'sv' },
  { language: 'es-419', locale: 'es' },
  { language: 'fr-FR', locale: 'en' },
  { language: null, locale: 'en' },
])('uses the date locale $locale for the language $language', ({ language, locale }) => {
  expect(getMatchingDateLocale(language)).toBe(locale);
});

// Swedish and Danish write weekdays in lower case, so "fredag" stays as it is in the long date,
// but the section title capitalizes it to "Fre".
it.each([
  {
    language: 'en-US',
    date: '01/05/2024',
    hint: 'MM/DD/YYYY',
    long: 'Friday, 5th Jan 2024',
    title: 'Fri. 05, January',
  },
  { language: 'sv-SE', date: '2024-01-05', hint: 'YYYY-MM-DD', long: 'fredag, 5e jan 2024', title: 'Fre. 05, januari' },
  { language: 'da-DK', date: '05.01.2024', hint: 'DD.MM.YYYY', long: 'fredag, 5. jan. 2024', title: 'Fre. 05, januar' },
])('formats dates for the language $language', ({ language, date, hint, long, title }) => {
  const formats = create(language);
  expect(formats.getLocaleDate(start)).toBe(date);
  expect(formats.getLocaleDateFormat()).toBe(hint);
  expect(formats.getLocaleDateWithDay(start)).toBe(long);
  // The section title takes milliseconds, also as a string, which it converts to a number before
  // formatting.
  expect(formats.getSectionTitle(String(new Date(start).getTime()))).toBe(title);
});

// The 12-hour text keeps its leading zero and AM or PM even in Swedish, because this pattern
// depends on the clock setting alone.
it("formats times for the phone's 24-hour or 12-hour clock", () => {
  expect([create('sv-SE').getLocaleTime(start), create('sv-SE', false).getLocaleTime(start)]).toEqual([
    '14:05',
    '02:05 PM',
  ]);
});

// The year appears once and is that of the last day, so a range from December 2023 to January 2024
// shows only 2024. If one end is missing, the other stands alone.
it.each([
  { from: '2024-01-05', to: '2024-02-12', range: '05 Jan - 12 Feb, 2024' },
  { from: '2023-12-30', to: '2024-01-02', range: '30 Dec - 02 Jan, 2024' },
  { from: '2024-01-05', to: undefined, range: '05 Jan, 2024' },
  { from: '', to: '2024-01-05', range: '05 Jan, 2024' },
  { from: undefined, to: null, range: '-' },
])('formats the dates from $from to $to as "$range"', ({ from, to, range }) => {
  expect(create('en-US').getDateRangeWithMonthAndYear(from, to)).toBe(range);
});

// The minutes aren't rounded: 14:05:00 to 15:35:30 gives 90.5. The two flags add the dot and
// remove the blank.
it('formats a duration in minutes', () => {
  const { getFormattedDuration } = create('en-US');
  expect(getFormattedDuration(start, '2024-01-05T15:35')).toBe('90 min');
  expect(getFormattedDuration(start, '2024-01-05T15:35:30', true, true)).toBe('90.5min.');
  expect(getFormattedDuration(start, null, false, false, 'unknown')).toBe('unknown');
});

// Without a length, the weekday shrinks to one letter, but the month stays whole.
it('shortens the names of weekdays and months to the given length', () => {
  const { getDateWithMonth, getWeekDayText } = create('en-US');
  expect([getWeekDayText(start), getWeekDayText(start, 3), getWeekDayText(null)]).toEqual(['F', 'Fri', '-']);
  expect([getDateWithMonth(start), getDateWithMonth(start, 3)]).toEqual(['05 January', '05 Jan']);
});

/**
 * The arguments are the date, the time, the 24-hour flag, the language and the fallback. Swedish
 * shows 14:05 even with a 12-hour clock, because the pattern `LT` follows the locale.
 */
const starts: { situation: string; args: Parameters<typeof getFormattedStartTime>; text: string }[] = [
  { situation: 'the phone has a 24-hour clock', args: [start, null, true, 'en-US'], text: '14:05' },
  { situation: 'the phone has a 12-hour clock', args: [start, null, false, 'en-US'], text: '2:05 PM' },
  { situation: 'the language is Swedish', args: [start, null, false, 'sv-SE'], text: '14:05' },
  { situation: 'only the hour and the minute are known', args: [null, { hour: 7, minute: 5 }], text: '07:05' },
  { situation: 'it is unknown, but has a fallback', args: [null, null, true, 'en-US', 'soon'], text: 'soon' },
  { situation: 'it is unknown', args: [], text: '-' },
];
it.each(starts)('formats the start time of a class as "$text" if $situation', ({ args, text }) => {
  expect(getFormattedStartTime(...args)).toBe(text);
});
