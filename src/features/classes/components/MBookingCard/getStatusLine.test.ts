/*
 * Checks the text that `getStatusLine` returns for combinations of booking status, numbers of
 * places and facility settings. Each row of the table describes one card, and its `shown` phrase
 * is turned into the two settings flags. The cases cover plain counts, statuses that replace the
 * counts, and missing numbers that lead to another text or to no line.
 */
import { defaultDarkTheme } from '@/foundation/config/theme';
import { getTranslate } from '@/foundation/util/translator';
import type { BookingStatus } from '../../rules/bookingStatus';
import { getStatusLine, type Places } from './getStatusLine';

/**
 * The waiting list cases spread these counts and add a position, so they also show that the status
 * text is chosen while free places are known.
 */
const places: Places = { spotCount: 5, totalSlots: 20 };

// Rows without `text` or with `undefined` expect no line. "In queue" without a position falls
// through to the counts, hence "5 slots left".
it.each<{ classState: string; status?: BookingStatus; places: Places; shown: string; text?: string }>([
  { classState: 'a class with free places', places, shown: 'available and total places', text: '5 slots left of 20' },
  { classState: 'a class with free places', places, shown: 'available places', text: '5 slots left' },
  { classState: 'a class with free places', places, shown: 'total places', text: '20 slots in total' },
  { classState: 'a class with free places', places, shown: 'no numbers', text: undefined },
  {
    classState: 'a full class',
    places: { spotCount: 0, totalSlots: 20 },
    shown: 'available places',
    text: '0 slots left',
  },
  {
    classState: 'a class without a total',
    places: { spotCount: 5 },
    shown: 'available and total places',
    text: undefined,
  },
  { classState: 'a booked class', status: 'Booked', places, shown: 'available places', text: '5 slots left' },
  { classState: 'a cancelled class', status: 'Cancelled', places, shown: 'available places', text: 'Cancelled' },
  {
    classState: 'a full class with a waiting list',
    status: 'Queue',
    places: { ...places, waitingListPosition: 3 },
    shown: 'no numbers',
    text: '3 on waiting list',
  },
  {
    classState: 'a class with the member on the waiting list',
    status: 'In queue',
    places: { ...places, currentWaitingListPosition: 3 },
    shown: 'no numbers',
    text: 'No 3 on waiting list',
  },
  {
    classState: 'a class with the member at an unknown position on the waiting list',
    status: 'In queue',
    places,
    shown: 'available places',
    text: '5 slots left',
  },
  {
    classState: 'a full class with drop-in places',
    status: 'Drop in',
    places: { dropInSlots: 0 },
    shown: 'no numbers',
    text: '0 drop-in',
  },
])(
  'returns the text $text for $classState if the facility shows $shown',
  ({ status, places: availability, shown, text }) => {
    // The words in `shown` are the input here: "available and total places" sets both flags, "no
    // numbers" sets neither. Rewording a phrase can therefore change the case.
    const line = getStatusLine(getTranslate(), defaultDarkTheme.colors, status, availability, {
      showsAvailable: shown.includes('available'),
      showsTotal: shown.includes('total'),
    });
    // A null line becomes `undefined` through `?.`, which matches rows without a text. Icon and
    // colour are not compared.
    expect(line?.text).toBe(text);
  },
);
