import type { Translate } from '@/foundation/util/translator';
import type { NameIn, TranslationKey } from '@/translations/tables';

export type Availability = {
  /** The number of free places. */
  count?: number;
  totalBookable?: number;
  /** Free places for members who come without a booking. */
  dropingSpots?: number;
  /** The text for a full class. With `isDropInOnly`, only the end of the text, as in "2 slots, drop-in". */
  fullyBookedMessage?: TranslationKey;
  isDropInOnly?: boolean;
  isWaitingListBooking?: boolean;
  waitingListPosition?: number;
  onlyQueueAvailable?: boolean;
  waitingListPopulation?: number;
};

const MAX_SHOWN_COUNT = 99;

/** Returns text such as "5 of 20 slots left". If no place is free, returns the first of these that applies: the
 * member's position on the waiting list, the length of a waiting list that they can join, the number of drop-in places,
 * or `fullyBookedMessage`. */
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
  const translate = (name: NameIn<'groupActivityDetailsPage'>) => t(`groupActivityDetailsPage:${name}`);
  if (count > 0) {
    const shownCount = count > MAX_SHOWN_COUNT ? `${MAX_SHOWN_COUNT}+` : count;
    return `${shownCount} ${translate('of')} ${totalBookable} ${translate('slotsLeft')}`;
  }
  if (isWaitingListBooking) return `${translate('no')}. ${waitingListPosition} ${translate('onWaitingList')}`;
  if (onlyQueueAvailable) return `${waitingListPopulation} ${translate('onWaitingList')}`;
  // Here, `fullyBookedMessage` is only the part after the number, for example "slots, drop-in".
  if (isDropInOnly) return `${dropingSpots} ${t(fullyBookedMessage)}`;
  return t(fullyBookedMessage);
};
