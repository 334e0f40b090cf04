import type { ClubEvent, EventOffer } from '@/foundation/models/records';
import type { TranslationKey } from '@/translations/tables';

/** Outside these days only a priority offer lets a member book. */
export const isWithinBookingPeriod = ({ bookingPeriod }: Pick<ClubEvent, 'bookingPeriod'>, now = Date.now()) =>
  !(now < Date.parse(bookingPeriod?.start) || now > Date.parse(bookingPeriod?.end));

export const getOffersForEvent = (offers: EventOffer[], { eventProduct }: Pick<ClubEvent, 'eventProduct'>) =>
  offers.filter(({ product }) => product?.id === eventProduct?.id);

type Situation = {
  allowsOthers: boolean;
  isBookable: boolean;
  /** Undefined until the club has told. */
  hasOffers: boolean | undefined;
};

/** What the member should know before booking, if anything. */
export const getBookingNotice = ({ allowsOthers, isBookable, hasOffers }: Situation): TranslationKey | null => {
  if (!allowsOthers) return 'eventDetails:eventOnlyForYourSelves';
  if (isBookable || hasOffers === undefined) return null;
  return hasOffers ? 'eventDetails:bookingPossibleWithOffersBannerText' : 'eventDetails:bookingNotYetPossible';
};
