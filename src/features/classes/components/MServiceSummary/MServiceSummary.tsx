import { StyleSheet, View } from 'react-native';
import { MAvailability } from '@/ui-kit/cards/MAvailability/MAvailability';
import { MHeading } from '@/ui-kit/text/MHeading/MHeading';

export type ServiceSummary = {
  title: string;
  /** Free places. */
  spotCount?: number;
  totalBookable?: number;
  /** Places left for those who drop in. */
  dropingSpots?: number;
  showAvailableSlots?: boolean;
  isDropInOnly?: boolean;
  isWaitingListBooking?: boolean;
  /** The member's own. */
  waitingListPosition?: number;
  onlyQueueAvailable?: boolean;
  waitingListPopulation?: number;
};

export function MServiceSummary({
  title,
  spotCount,
  showAvailableSlots = true,
  isDropInOnly = false,
  isWaitingListBooking = false,
  onlyQueueAvailable = false,
  ...places
}: ServiceSummary) {
  const isAvailabilityShown = showAvailableSlots || isWaitingListBooking || onlyQueueAvailable || isDropInOnly;
  return (
    <View style={showAvailableSlots && styles.spread}>
      <MHeading title={title} />
      {isAvailabilityShown ? (
        <MAvailability
          {...places}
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
