import { defaultDarkTheme } from '@/foundation/config/theme';
import { getTranslate } from '@/foundation/util/translator';
import type { BookingStatus } from '../../rules/bookingStatus';
import { getStatusLine, type Places } from './getStatusLine';

const places: Places = { spotCount: 5, totalSlots: 20 };

it.each<{ status?: BookingStatus; places: Places; shown: string; text?: string }>([
  { places, shown: 'available and total', text: '5 slots left of 20' },
  { places, shown: 'available', text: '5 slots left' },
  { places, shown: 'total', text: '20 slots in total' },
  { places, shown: 'nothing', text: undefined },
  { places: { spotCount: 0, totalSlots: 20 }, shown: 'available', text: '0 slots left' },
  { places: { spotCount: 5 }, shown: 'available and total', text: undefined },
  { status: 'Booked', places, shown: 'available', text: '5 slots left' },
  { status: 'Cancelled', places, shown: 'available', text: 'Cancelled' },
  { status: 'Queue', places: { ...places, waitingListPosition: 3 }, shown: 'nothing', text: '3 on waiting list' },
  {
    status: 'In queue',
    places: { ...places, currentWaitingListPosition: 3 },
    shown: 'nothing',
    text: 'No 3 on waiting list',
  },
  { status: 'In queue', places, shown: 'available', text: '5 slots left' },
  { status: 'Drop in', places: { dropInSlots: 0 }, shown: 'nothing', text: '0 drop-in' },
])(
  'shows "$text" on the card of a class with $places when the settings allow $shown',
  ({ status, places: availability, shown, text }) => {
    const line = getStatusLine(getTranslate(), defaultDarkTheme.colors, status, availability, {
      showsAvailable: shown.includes('available'),
      showsTotal: shown.includes('total'),
    });
    expect(line?.text).toBe(text);
  },
);
