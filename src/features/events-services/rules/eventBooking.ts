import type { ClubEvent, EventOffer } from '@/foundation/models/records';
import type { TranslationKey } from '@/translations/tables';

/** Returns whether the event's booking period has begun and isn't over. At other times, members need a priority offer
 * to book. A missing start or end of the period sets no limit. */
export const isWithinBookingPeriod = ({ bookingPeriod }: Pick<ClubEvent, 'bookingPeriod'>, now = Date.now()) =>
  !(now < Date.parse(bookingPeriod?.start) || now > Date.parse(bookingPeriod?.end));

/** Returns the member's priority offers for an event. They refer to the event's product instead of the event. */
export const getOffersForEvent = (offers: EventOffer[], { eventProduct }: Pick<ClubEvent, 'eventProduct'>) =>
  offers.filter(({ product }) => product?.id === eventProduct?.id);

type BookingConditions = {
  canBookForOthers: boolean;
  isBookingOpen: boolean;
  /** Undefined while the priority offers are loading, or if they failed to load. */
  hasPriorityOffers: boolean | undefined;
};

/** Returns the key of the notice that says who can book the event, or when. Returns null if there are no restrictions,
 * or if it isn't known whether the member has a priority offer. */
export const getBookingNoticeKey = ({
  canBookForOthers,
  isBookingOpen,
  hasPriorityOffers,
}: BookingConditions): TranslationKey | null => {
  if (!canBookForOthers) return 'eventDetails:eventOnlyForYourSelves';
  if (isBookingOpen || hasPriorityOffers === undefined) return null;
  return hasPriorityOffers ? 'eventDetails:bookingPossibleWithOffersBannerText' : 'eventDetails:bookingNotYetPossible';
};
