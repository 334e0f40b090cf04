import type { Translate } from '@/foundation/util/translator';
import type { NameIn, TranslationKey } from '@/translations/tables';

export type Availability = {
  /** Free places. */
  count?: number;
  totalBookable?: number;
  /** Places left for those who drop in. */
  dropingSpots?: number;
  fullyBookedMessage?: TranslationKey;
  isDropInOnly?: boolean;
  isWaitingListBooking?: boolean;
  waitingListPosition?: number;
  onlyQueueAvailable?: boolean;
  waitingListPopulation?: number;
};

const MOST_SHOWN = 99;

/** Free places come first, then the member's own place in the queue, then the queue itself. */
export const getAvailabilityText = (
  t: Translate,
  {
    count = 0,
    totalBookable = 0,
    dropingSpots = 0,
    fullyBookedMessage = 'groupActivityDetailsPage:fullyBooked',
    isDropInOnly = false,
    isWaitingListBooking = false,
    waitingListPosition = 1,
    onlyQueueAvailable = false,
    waitingListPopulation = 0,
  }: Availability,
) => {
  const word = (name: NameIn<'groupActivityDetailsPage'>) => t(`groupActivityDetailsPage:${name}`);
  if (count > 0) {
    const shown = count > MOST_SHOWN ? `${MOST_SHOWN}+` : count;
    return `${shown} ${word('of')} ${totalBookable} ${word('slotsLeft')}`;
  }
  if (isWaitingListBooking) return `${word('no')}. ${waitingListPosition} ${word('onWaitingList')}`;
  if (onlyQueueAvailable) return `${waitingListPopulation} ${word('onWaitingList')}`;
  return isDropInOnly ? `${dropingSpots} ${t(fullyBookedMessage)}` : t(fullyBookedMessage);
};
