import { StyleSheet, View } from 'react-native';
import { MAvailability } from '@/ui-kit/cards/MAvailability/MAvailability';
import { MHeading } from '@/ui-kit/text/MHeading/MHeading';

export type ServiceSummary = {
  title: string;
  /** Places that can still be booked. */
  spotCount?: number;
  totalBookable?: number;
  /** Places left for members who come without a booking. */
  dropingSpots?: number;
  /** Whether the club shows the number of free places. A full class always shows its waiting list or drop-in places. */
  showAvailableSlots?: boolean;
  isDropInOnly?: boolean;
  isWaitingListBooking?: boolean;
  /** The member's own position on the waiting list. */
  waitingListPosition?: number;
  /** True if the member can join the waiting list, but can't book a place. */
  onlyQueueAvailable?: boolean;
  waitingListPopulation?: number;
};

/** The name of a class, and below it a pill with its free places, waiting list or drop-in places. If the club hides the
 * number of free places, the pill only appears for a waiting list or drop-in places, and without a gap above it. */
export function MServiceSummary({
  title,
  spotCount,
  showAvailableSlots = true,
  isDropInOnly = false,
  isWaitingListBooking = false,
  onlyQueueAvailable = false,
  ...availability
}: ServiceSummary) {
  const hasAvailabilityPill = showAvailableSlots || isWaitingListBooking || onlyQueueAvailable || isDropInOnly;
  return (
    <View style={showAvailableSlots && styles.spread}>
      <MHeading title={title} />
      {hasAvailabilityPill ? (
        <MAvailability
          {...availability}
          count={spotCount}
          fullyBookedMessage={`groupActivityDetailsPage:${isDropInOnly ? 'slotsDropIn' : 'fullyBooked'}`}
          isDropInOnly={isDropInOnly}
          isWaitingListBooking={isWaitingListBooking}
          onlyQueueAvailable={onlyQueueAvailable}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ spread: { gap: 30 } });
