/*
 * Derives lookups from the stored bookings: a map from class to booking, and the facilities of the
 * booked classes.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { GroupActivityBooking } from '@/foundation/models/records';
import type { RootState } from '@/foundation/store/types';

/**
 * Builds the map again only when the day sections change.
 */
export const selectBookingsByClassId = createSelector(
  ({ bookings }: RootState) => bookings.bookings,
  (sections) => {
    const bookingsByClassId = new Map<number, GroupActivityBooking>();
    // Services and events are skipped. If a class occurs twice, the later entry wins.
    for (const { data } of sections)
      for (const booking of data)
        if ('groupActivity' in booking) bookingsByClassId.set(booking.groupActivity.id, booking);
    return bookingsByClassId;
  },
);

/** Returns a new array each time, so use it with `shallowEqual`. */
export const selectFacilityIdsOfClassBookings = ({ bookings }: RootState) => [
  ...new Set(bookings.groupActivities.flatMap(({ businessUnit }) => businessUnit?.id ?? [])),
];
