/*
 * Connects the upcoming bookings to `DayList`, which receives the sections, a row renderer, fixed
 * heights and the element for an empty list. Presses travel back from a row through `openBooking`,
 * which picks the callback for the kind of booking. The lookups pass through unchanged to each
 * row.
 */
import { type Ref, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ServiceBooking } from '@/foundation/models/records';
import type { DaySection } from '@/foundation/util/daySections';
import { useTranslation } from '@/foundation/util/translator';
import { DayList, type DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { FadeIn } from '@/ui-kit/pictures/FadeIn/FadeIn';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { UpcomingBooking } from '../../store/bookings/actions';
import { type BookingLookups, ROW_HEIGHT, UpcomingBookingRow } from './UpcomingBookingRow';

type Props = BookingLookups & {
  ref?: Ref<DayListHandle>;
  /**
   * Drives the refresh indicator; the rows stay rendered while it is true.
   */
  listLoading: boolean;
  upcomingBookings: DaySection<UpcomingBooking>[];
  handleRefresh: () => void;
  /**
   * `businessUnitId` is 0 if the booking has no business unit.
   */
  onPressGroupActivityBooking: (groupActivityId: number, businessUnitId: number) => void;
  onPressServiceBooking: (booking: ServiceBooking) => void;
  /** Takes a member without bookings to a page where they can make one. */
  handleRedirect: () => void;
};

const FADE_IN_MS = 300;
/**
 * Serves both as the height given to `DayList` and as the height in the heading's style. The two
 * must agree, or positions computed from the given height would not match what is drawn.
 */
const HEADING_HEIGHT = 50;

/** Lists the member's upcoming bookings by day. A press opens a class or service, but not an event. */
export function MUpcomingBookingsList({
  ref,
  listLoading,
  upcomingBookings,
  handleRefresh,
  onPressGroupActivityBooking,
  onPressServiceBooking,
  handleRedirect,
  groupActivities,
  products,
  serviceProducts,
  eventsProducts,
}: Props) {
  // With this namespace, keys need no `bookingsPage:` prefix, unlike in `UpcomingHeading`.
  const { t } = useTranslation('bookingsPage');
  const openBooking = useCallback(
    (booking: UpcomingBooking) => {
      // The kind of booking is recognised by the property it has. One with neither property falls
      // through and does nothing.
      if ('groupActivity' in booking) {
        onPressGroupActivityBooking(booking.groupActivity.id, booking.businessUnit?.id ?? 0);
      } else if ('serviceProduct' in booking) {
        onPressServiceBooking(booking);
      }
    },
    [onPressGroupActivityBooking, onPressServiceBooking],
  );
  // Keeps its identity until a callback or a lookup changes, so the lookups must be listed as
  // dependencies; otherwise rows would go on using old data. Events get no `onPress` at all, so
  // `openBooking` is never called for them.
  const renderRow = useCallback(
    (booking: UpcomingBooking, indexInDay: number) => (
      <UpcomingBookingRow
        booking={booking}
        indexInDay={indexInDay}
        onPress={'event' in booking ? undefined : openBooking}
        groupActivities={groupActivities}
        products={products}
        serviceProducts={serviceProducts}
        eventsProducts={eventsProducts}
      />
    ),
    [openBooking, groupActivities, products, serviceProducts, eventsProducts],
  );
  return (
    <FadeIn duration={FADE_IN_MS} style={styles.list}>
      <DayList
        ref={ref}
        emptyElement={
          <>
            <UpcomingHeading />
            <MListEmptyCard
              iconName="calendar"
              placeholderTitle={t('youDonTHaveAnyBookings')}
              placeholderSubTitle={t('noBookingsErrorDescription')}
              linkButton={t('noBookingsErrorLinkText')}
              linkButtonAction={handleRedirect}
            />
          </>
        }
        getKey={getKey}
        getRowHeight={getRowHeight}
        listHeader={{ element: <UpcomingHeading />, height: HEADING_HEIGHT }}
        refreshControl={<PullToRefresh refreshing={listLoading} onRefresh={handleRefresh} />}
        renderRow={renderRow}
        sections={upcomingBookings}
      />
    </FadeIn>
  );
}

/**
 * Used as the list header and again inside the empty element.
 */
export function UpcomingHeading() {
  const { t } = useTranslation();
  return (
    <View style={styles.heading}>
      <LightText accessibilityRole="header" type="primaryMdBoldUpper" title={t('bookingsPage:upcomingBookings')} />
    </View>
  );
}

/**
 * The key is an index, not an ID of the booking, so it stays with the position when bookings are
 * added or removed.
 */
const getKey = (_: UpcomingBooking, index: number) => String(index);
/**
 * Each row reports the same height, whatever its booking, so a row that grows with its content
 * would break the computed positions.
 */
const getRowHeight = () => ROW_HEIGHT;

const styles = StyleSheet.create({
  list: { flex: 1 },
  heading: { height: HEADING_HEIGHT, justifyContent: 'flex-end' },
});
