/**
 * Holds the calendar's month and day names as arrays that are looked up by position. Months start
 * with January and days with Sunday, so the results of `getMonth()` and `getDay()` fit as indexes:
 * `dayNames[1]` is Monday. The table has no fallback of its own: a lookup of "fr" gives undefined,
 * and the caller has to choose "en".
 */
type CalendarNames = { monthNames: string[]; dayNames: string[]; dayNamesShort: string[] };

/**
 * The number of names isn't checked. A missing comma would move each later name one index forward,
 * under the wrong month or day.
 */
const splitNames = (monthNames: string, dayNames: string, dayNamesShort: string): CalendarNames => ({
  monthNames: monthNames.split(','),
  dayNames: dayNames.split(','),
  dayNamesShort: dayNamesShort.split(','),
});

const en = splitNames(
  'January,February,March,April,May,June,July,August,September,October,November,December',
  'Sunday,Monday,Tuesday,Wednesday,Thursday,Friday,Saturday',
  'SUN,MON,TUE,WED,THU,FRI,SAT',
);

/** Month and day names for the calendar, by the first part of a language tag. Other languages use "en". */
export const dayMonthTranslations: Record<string, CalendarNames> = {
  da: splitNames(
    'Januar,Februar,Marts,April,Maj,Juni,Juli,August,September,Oktober,November,December',
    'Søndag,Mandag,Tirsdag,Onsdag,Torsdag,Fredag,Lørdag',
    'SØN,MAN,TIR,ONS,TOR,FRE,LØR',
  ),
  de: en,
  en,
  nb: splitNames(
    'Januar,Februar,Mars,April,Mai,Juni,Juli,August,September,Oktober,November,Desember',
    'Søndag,Mandag,Tirsdag,Onsdag,Torsdag,Fredag,Lørdag',
    'SØN,MAN,TIRS,ONS,TORS,FRE,LØR',
  ),
  sv: splitNames(
    'Januari,Februari,Mars,April,Maj,Juni,Juli,Augusti,September,Oktober,November,December',
    'Söndag,Måndag,Tisdag,Onsdag,Torsdag,Fredag,Lördag',
    'SÖN,MÅN,TIS,ONS,TORS,FRE,LÖR',
  ),
  hr: splitNames(
    'Siječanj,Veljača,Ožujak ,Travanj,Svibanj,Lipanj,Srpanj,Kolovoz,Rujan,Listopad,Studeni,Prosinac',
    'Nedjelja,Ponedjeljak,Utorak,Srijeda,Četvrtak,Petak,Subota',
    'NED,PON,UTO,SRI,ČET,PET,SUB',
  ),
};
