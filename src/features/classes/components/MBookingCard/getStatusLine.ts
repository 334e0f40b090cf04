import type { ThemeColors } from '@/foundation/config/theme';
import type { Translate } from '@/foundation/util/translator';
import type { BookingStatus } from '../../rules/bookingStatus';

export type Places = {
  /** Free places, without those for who drops in. */
  spotCount?: number;
  totalSlots?: number;
  dropInSlots?: number;
  /** How many wait for the class. */
  waitingListPosition?: number;
  /** The member's own place among them. */
  currentWaitingListPosition?: number;
};
type Shown = { showsAvailable: boolean; showsTotal: boolean };

const getPlacesText = (t: Translate, { spotCount, totalSlots }: Places, { showsAvailable, showsTotal }: Shown) => {
  if (spotCount === undefined) return null;
  if (showsAvailable && !showsTotal) return `${spotCount} ${t('bookingsPage:slotsLeft')}`;
  if (!showsTotal || totalSlots === undefined) return null;
  return showsAvailable
    ? `${spotCount} ${t('bookingsPage:slotsLeftOf')} ${totalSlots}`
    : `${totalSlots} ${t('bookingsPage:slotsInTotal')}`;
};

/** The line on places and queues; null where there is nothing to say. */
export const getStatusLine = (
  t: Translate,
  { accent, gray }: ThemeColors,
  status: BookingStatus | undefined,
  places: Places,
  shown: Shown,
) => {
  const { waitingListPosition, currentWaitingListPosition, dropInSlots } = places;
  const onWaitingList = t('bookingsPage:onWaitingList').toLowerCase();
  const queueColor = accent[2100];
  if (status === 'Cancelled') {
    return { icon: 'x-circle', color: accent[1300], text: t('bookingsPage:cancelled') } as const;
  }
  if (status === 'Queue' && waitingListPosition !== undefined) {
    return { icon: 'users', color: queueColor, text: `${waitingListPosition} ${onWaitingList}` } as const;
  }
  if (status === 'In queue' && currentWaitingListPosition !== undefined) {
    const text = `${t('groupActivityDetailsPage:no')} ${currentWaitingListPosition} ${onWaitingList}`;
    return { icon: 'users', color: queueColor, text } as const;
  }
  if (status === 'Drop in' && dropInSlots !== undefined) {
    const text = `${dropInSlots} ${t('bookingsPage:dropIn').toLowerCase()}`;
    return { icon: 'users', color: gray[400], text } as const;
  }
  const text = getPlacesText(t, places, shown);
  return text === null ? null : ({ icon: 'users', color: accent[1700], text } as const);
};
