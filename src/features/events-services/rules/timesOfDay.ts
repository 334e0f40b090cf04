import type { Translate } from '@/foundation/util/translator';

/** An option of the filter by time of day. `session` is the name, and `duration` the text next to it. `startTime` and
 * `endTime` ("HH:mm") are both included in the range. They are empty for the option "All". */
export type TimeOfDayOption = { session: string; duration: string; startTime: string; endTime: string };

export const getTimesOfDay = (t: Translate): TimeOfDayOption[] => [
  { session: t('groupActivity:all'), duration: '', startTime: '', endTime: '' },
  { session: t('services:morning'), duration: '00:00 - 11:00', startTime: '00:00', endTime: '11:00' },
  { session: t('services:lunch'), duration: '11:00 - 14:00', startTime: '11:00', endTime: '14:00' },
  { session: t('services:afternoon'), duration: '14:00 - 17:00', startTime: '14:00', endTime: '17:00' },
  { session: t('services:evening'), duration: '17:00 - 00:00', startTime: '17:00', endTime: '23:59' },
];
