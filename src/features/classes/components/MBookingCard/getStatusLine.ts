import type { ThemeColors } from '@/foundation/config/theme';
import type { Translate } from '@/foundation/util/translator';
import type { BookingStatus } from '../../rules/bookingStatus';

export type Places = {
  /** Places that can still be booked. Drop-in places are not included. */
  spotCount?: number;
  totalSlots?: number;
  dropInSlots?: number;
  /** Despite its name, the number of people on the waiting list. */
  waitingListPosition?: number;
  /** The member's own position on the waiting list. */
  currentWaitingListPosition?: number;
};
/** Which numbers of places the card may show, according to the facility's settings. */
type VisibleCounts = { showsAvailable: boolean; showsTotal: boolean };

/** Says how many places are free, how many there are in total, or both. Null if the settings hide both numbers, if the
 * number of free places is unknown, or if the text needs a total that is unknown. */
const getPlacesText = (
  t: Translate,
  { spotCount, totalSlots }: Places,
  { showsAvailable, showsTotal }: VisibleCounts,
) => {
  if (spotCount === undefined) return null;
  if (!showsTotal) return showsAvailable ? `${spotCount} ${t('bookingsPage:slotsLeft')}` : null;
  if (totalSlots === undefined) return null;
  return showsAvailable
    ? `${spotCount} ${t('bookingsPage:slotsLeftOf')} ${totalSlots}`
    : `${totalSlots} ${t('bookingsPage:slotsInTotal')}`;
};

/** Returns the line of a card about the places in the class, for example "5 slots left" or "No. 3 on waiting list". A
 * cancelled class has the line "Cancelled". Null if there is nothing to show. */
export const getStatusLine = (
  t: Translate,
  { accent, gray }: ThemeColors,
  status: BookingStatus | undefined,
  places: Places,
  visibleCounts: VisibleCounts,
) => {
  const { waitingListPosition: waitingListLength, currentWaitingListPosition: memberPosition, dropInSlots } = places;
  const onWaitingList = t('bookingsPage:onWaitingList').toLowerCase();
  const queueColor = accent[2100];
  if (status === 'Cancelled') {
    return { icon: 'x-circle', color: accent[1300], text: t('bookingsPage:cancelled') } as const;
  }
  if (status === 'Queue' && waitingListLength !== undefined) {
    return { icon: 'users', color: queueColor, text: `${waitingListLength} ${onWaitingList}` } as const;
  }
  if (status === 'In queue' && memberPosition !== undefined) {
    const text = `${t('groupActivityDetailsPage:no')} ${memberPosition} ${onWaitingList}`;
    return { icon: 'users', color: queueColor, text } as const;
  }
  if (status === 'Drop in' && dropInSlots !== undefined) {
    const text = `${dropInSlots} ${t('bookingsPage:dropIn').toLowerCase()}`;
    return { icon: 'users', color: gray[400], text } as const;
  }
  const text = getPlacesText(t, places, visibleCounts);
  return text === null ? null : ({ icon: 'users', color: accent[1700], text } as const);
};
