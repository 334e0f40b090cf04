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

/** What the bookings themselves do not tell. */
export type Known = {
  /** By class id. */
  groupActivities: GroupActivitySummaries | null;
  /** By product id. */
  products: Record<number, GroupActivityProduct> | null;
  serviceProducts: ServiceProduct[];
  eventsProducts: EventProduct[];
};
type Props = Known & {
  booking: UpcomingBooking;
  /** Within its day, from 0. */
  position: number;
  onPress?: (booking: UpcomingBooking) => void;
};

const GAP = 16;
export const ROW_HEIGHT = CARD_HEIGHT + GAP;

const describe = (booking: UpcomingBooking, known: Known) => {
  if ('groupActivity' in booking) {
    const summary = known.groupActivities?.[booking.groupActivity.id];
    return {
      bookingName: booking.groupActivity.name,
      imageAsset: getClassImage(known.products?.[summary?.productId ?? 0]),
      instructors: summary?.instructors,
      room: summary?.location,
      spotCount: summary?.slots?.leftToBook,
      totalSlots: summary?.slots?.total,
      dropInSlots: summary?.slots?.leftToBookIncDropin,
      waitingListPosition: summary?.slots?.inWaitingList,
      currentWaitingListPosition: booking.waitingListBooking?.waitingListPosition || undefined,
    };
  }
  if ('serviceProduct' in booking) {
    return {
      bookingName: booking.serviceProduct.name,
      imageAsset: getServiceImage(known.serviceProducts.find(({ id }) => id === booking.serviceProduct.id)),
      serviceResource: booking.selectedResource,
    };
  }
  return {
    bookingName: booking.event.name,
    imageAsset: getEventImage(known.eventsProducts.find(({ id }) => id === booking.booking.product?.id)),
  };
};

export const UpcomingBookingRow = memo(function UpcomingBookingRow({ booking, position, onPress, ...known }: Props) {
  const { getFormattedDuration, getLocaleTime } = useDateTimeHelper();
  const { businessUnit, duration } = booking;
  const startTime = getLocaleTime(duration.start);
  return (
    <View style={styles.row}>
      <MBookingCard
        {...describe(booking, known)}
        bookingType={getBookingType(booking, known.groupActivities)}
        businessUnitId={businessUnit?.id}
        cardType="Upcoming"
        duration={getFormattedDuration(duration.start, duration.end)}
        index={position + 1}
        location={businessUnit?.name}
        onPress={onPress && (() => onPress(booking))}
        startTime={startTime}
        startTimeFormatted={startTime}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingBottom: GAP } });
