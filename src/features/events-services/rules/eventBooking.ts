import type { ClubEvent, EventOffer } from '@/foundation/models/records';
import type { TranslationKey } from '@/translations/tables';

/** Returns whether all members can book the event now. Outside the booking period, they need a priority offer. */
export const isWithinBookingPeriod = ({ bookingPeriod }: Pick<ClubEvent, 'bookingPeriod'>, now = Date.now()) =>
  !(now < Date.parse(bookingPeriod?.start) || now > Date.parse(bookingPeriod?.end));

/** Returns the member's priority offers for an event. They refer to the event's product instead of the event. */
export const getOffersForEvent = (offers: EventOffer[], { eventProduct }: Pick<ClubEvent, 'eventProduct'>) =>
  offers.filter(({ product }) => product?.id === eventProduct?.id);

type BookingConditions = {
  canBookForOthers: boolean;
  isBookingOpen: boolean;
  /** Undefined until the priority offers have loaded. */
  hasPriorityOffers: boolean | undefined;
};

/** Returns the key of the text about restrictions on booking an event, or null if there are none. */
export const getBookingNoticeKey = ({
  canBookForOthers,
  isBookingOpen,
  hasPriorityOffers,
}: BookingConditions): TranslationKey | null => {
  if (!canBookForOthers) return 'eventDetails:eventOnlyForYourSelves';
  if (isBookingOpen || hasPriorityOffers === undefined) return null;
  return hasPriorityOffers ? 'eventDetails:bookingPossibleWithOffersBannerText' : 'eventDetails:bookingNotYetPossible';
};
