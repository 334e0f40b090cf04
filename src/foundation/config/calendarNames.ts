type CalendarNames = { monthNames: string[]; dayNames: string[]; dayNamesShort: string[] };

const names = (monthNames: string, dayNames: string, dayNamesShort: string): CalendarNames => ({
  monthNames: monthNames.split(','),
  dayNames: dayNames.split(','),
  dayNamesShort: dayNamesShort.split(','),
});

const en = names(
  'January,February,March,April,May,June,July,August,September,October,November,December',
  'Sunday,Monday,Tuesday,Wednesday,Thursday,Friday,Saturday',
  'SUN,MON,TUE,WED,THU,FRI,SAT',
);

/** Month and day names of the calendar controls, by the first part of a language tag; "en" serves the others. */
export const dayMonthTranslations: Record<string, CalendarNames> = {
  da: names(
    'Januar,Februar,Marts,April,Maj,Juni,Juli,August,September,Oktober,November,December',
    'Søndag,Mandag,Tirsdag,Onsdag,Torsdag,Fredag,Lørdag',
    'SØN,MAN,TIR,ONS,TOR,FRE,LØR',
  ),
  de: en,
  en,
  nb: names(
    'Januar,Februar,Mars,April,Mai,Juni,Juli,August,September,Oktober,November,Desember',
    'Søndag,Mandag,Tirsdag,Onsdag,Torsdag,Fredag,Lørdag',
    'SØN,MAN,TIRS,ONS,TORS,FRE,LØR',
  ),
  sv: names(
    'Januari,Februari,Mars,April,Maj,Juni,Juli,Augusti,September,Oktober,November,December',
    'Söndag,Måndag,Tisdag,Onsdag,Torsdag,Fredag,Lördag',
    'SÖN,MÅN,TIS,ONS,TORS,FRE,LÖR',
  ),
  hr: names(
    'Siječanj,Veljača,Ožujak ,Travanj,Svibanj,Lipanj,Srpanj,Kolovoz,Rujan,Listopad,Studeni,Prosinac',
    'Nedjelja,Ponedjeljak,Utorak,Srijeda,Četvrtak,Petak,Subota',
    'NED,PON,UTO,SRI,ČET,PET,SUB',
  ),
};
