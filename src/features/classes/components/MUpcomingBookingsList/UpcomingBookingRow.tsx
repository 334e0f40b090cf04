/*
 * Renders one of the member's bookings as a card of fixed row height. The booking carries names
 * and times, while images, instructors and free places come from the lookups, joined by id.
 * `getCardProps` picks the details for the kind of booking, and the row adds what all kinds share,
 * such as facility and times.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventProduct, GroupActivityProduct, ServiceProduct } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getBookingType } from '../../rules/bookingStatus';
import { getClassImage, getEventImage, getServiceImage } from '../../rules/cardImages';
import type { UpcomingBooking } from '../../store/bookings/actions';
import type { GroupActivitySummaries } from '../../store/groupActivities/actions';
import { CARD_HEIGHT } from '../MBookingCard/cardSizes';
import { MBookingCard } from '../MBookingCard/MBookingCard';

/** Details that the bookings themselves don't include. */
export type BookingLookups = {
  /** Class details by class id. */
  groupActivities: GroupActivitySummaries | null;
  /** Class products by product id. */
  products: Record<number, GroupActivityProduct> | null;
  serviceProducts: ServiceProduct[];
  eventsProducts: EventProduct[];
};
type Props = BookingLookups & {
  booking: UpcomingBooking;
  /** Starts at 0 on each day. */
  indexInDay: number;
  onPress?: (booking: UpcomingBooking) => void;
};

/**
 * Used for both the row's bottom padding and `ROW_HEIGHT`, so the two change together.
 */
const GAP = 16;
export const ROW_HEIGHT = CARD_HEIGHT + GAP;

/** Returns the details of the card that depend on whether a class, a service or an event is booked. */
const getCardProps = (booking: UpcomingBooking, lookups: BookingLookups) => {
  // The kind of booking is told by which key it has. Anything with neither `groupActivity` nor
  // `serviceProduct` is treated as an event.
  if ('groupActivity' in booking) {
    // While the summaries are null or lack this class, `summary` is undefined: the card still gets
    // its name, but no instructors, room or places.
    const summary = lookups.groupActivities?.[booking.groupActivity.id];
    return {
      bookingName: booking.groupActivity.name,
      imageAsset: getClassImage(lookups.products?.[summary?.productId ?? 0]),
      instructors: summary?.instructors,
      room: summary?.location,
      spotCount: summary?.slots?.leftToBook,
      totalSlots: summary?.slots?.total,
      dropInSlots: summary?.slots?.leftToBookIncDropin,
      waitingListPosition: summary?.slots?.inWaitingList, // despite its name, the length of the waiting list
      currentWaitingListPosition: booking.waitingListBooking?.waitingListPosition || undefined, // 0 isn't a position
    };
  }
  if ('serviceProduct' in booking) {
    return {
      bookingName: booking.serviceProduct.name,
      imageAsset: getServiceImage(lookups.serviceProducts.find(({ id }) => id === booking.serviceProduct.id)),
      serviceResource: booking.selectedResource,
    };
  }
  // The image is found through the product of the inner booking, not through the event's own id.
  // Without a product, `find` matches nothing.
  return {
    bookingName: booking.event.name,
    imageAsset: getEventImage(lookups.eventsProducts.find(({ id }) => id === booking.booking.product?.id)),
  };
};

/**
 * `memo` compares props shallowly, so a parent has to pass the same lookups and `onPress` again to
 * avoid a new render.
 */
export const UpcomingBookingRow = memo(function UpcomingBookingRow({
  booking,
  indexInDay,
  onPress,
  ...lookups
}: Props) {
  const { getFormattedDuration, getLocaleTime } = useDateTimeHelper();
  const { businessUnit, duration } = booking;
  const startTime = getLocaleTime(duration.start);
  // The card's index counts from 1, so `indexInDay` 0 becomes 1. Without a handler, `onPress`
  // stays undefined instead of becoming a function that does nothing.
  return (
    <View style={styles.row}>
      <MBookingCard
        {...getCardProps(booking, lookups)}
        bookingType={getBookingType(booking, lookups.groupActivities)}
        businessUnitId={businessUnit?.id}
        cardType="Upcoming"
        duration={getFormattedDuration(duration.start, duration.end)}
        index={indexInDay + 1}
        location={businessUnit?.name}
        onPress={onPress && (() => onPress(booking))}
        startTime={startTime}
        startTimeFormatted={startTime}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingBottom: GAP } });
